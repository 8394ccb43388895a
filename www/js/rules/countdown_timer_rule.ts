/** The editor of auto-off timers. */
import { items } from '../../lang/lang.ts';
import { devicesSection, type Editor, nameSection, startEditor, whenSection } from './screens/editor.ts';
import { section } from './screens/form.ts';
import { spanScale, withCustom } from './screens/pickers.ts';
import { spanText } from './screens/words.ts';

const usual = [
  [60, items.OneMin],
  [300, items.FiveMins],
  [600, items.TenMins],
  [900, items.FifteenMins],
  [1800, items.ThirtyMins],
  [2700, items.FortyFiveMins],
  [3600, items.Onehour],
] as const;

function timeChips({ record, change }: Editor): HTMLElement {
  return withCustom(
    usual,
    Number(record.CountdownTime),
    CountdownTime => change({ ...record, CountdownTime }),
    {
      title: items.AfterOnFOR,
      scale: spanScale(60),
      text: spanText,
    },
  );
}

startEditor({
  titles: () => [items.NewCountdownRuleTitle, items.EditCountdownTimerRule],
  content: editor => [
    ...section(`${items.AutoOff}: ${items.AfterOnFOR}`, timeChips(editor)),
    ...whenSection(editor),
    ...nameSection(editor),
    ...devicesSection(editor),
  ],
});
