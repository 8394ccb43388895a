/** The editor of auto-off timers. */
import { items } from '../../lang/lang.ts';
import { devicesSection, type Editor, nameSection, startEditor, whenSection } from './screens/editor.ts';
import { section } from './screens/form.ts';
import { spanChips } from './screens/pickers.ts';

/**
 * A chosen span goes to change in a copy of the record, so whatever the other sections have set is
 * kept. The stored CountdownTime passes through Number, because spanChips is given the current
 * span as a number.
 */
const timeChips = ({ record, change }: Editor): HTMLElement =>
  spanChips(items.AfterOnFOR, Number(record.CountdownTime), CountdownTime =>
    change({ ...record, CountdownTime }),
  );

startEditor({
  titles: () => [items.NewCountdownRuleTitle, items.EditCountdownTimerRule],
  content: editor => [
    ...section(`${items.AutoOff}: ${items.AfterOnFOR}`, timeChips(editor)),
    ...whenSection(editor),
    ...nameSection(editor),
    ...devicesSection(editor),
  ],
});
