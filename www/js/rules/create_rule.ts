/** The chooser: the kinds of rules that the home's devices allow. */
import { items } from '../../lang/lang.ts';
import { filePath } from '../common/pages.ts';
import { element, icon, make, markup } from '../page/element.ts';
import { startPage } from '../page/frame.ts';
import { card, heading, linkRow } from '../page/rows.ts';
import { createRule } from './editing/draft.ts';
import { kinds } from './model/kind_table.ts';
import type { Kind } from './model/record.ts';
import { findDevices } from './screens/devices.ts';
import { arrive, hasRules } from './screens/hub.ts';
import { kindIcon } from './screens/summary.ts';

type Entries = Partial<Record<Kind, string>>;

const sections: [title: string, entries: Entries][] = [
  [
    items.ControlADevice,
    {
      schedule: items.NewTimeIntervalRuleTitle,
      autoOff: items.NewCountdownTimerRuleTitle,
      motion: items.NewMotionRuleTitle,
      module: items.NewVantorRuleTitle,
      thermostat: items.NewNestRuleTitle,
    },
  ],
  [items.Automate, { away: items.Away_Mode }],
  [
    items.NotifyMeOfSubTitle,
    {
      notifyMotion: items.NewSensorPowerRuleTitle,
      notifyPower: items.NewSensingPowerRuleTitle,
      notifyModule: items.NewVantorRuleTitle,
    },
  ],
];

async function isPossible(kind: Kind): Promise<boolean> {
  const { devices, triggers } = kinds[kind];
  const needed = await Promise.all([findDevices(...devices), triggers && findDevices(triggers)]);
  return needed.every(found => found?.length !== 0);
}

async function section([title, entries]: (typeof sections)[number]): Promise<HTMLElement[]> {
  const all = Object.entries(entries) as [Kind, string][];
  const possible = await Promise.all(all.map(([kind]) => isPossible(kind)));
  const rows = all
    .filter((_, at) => possible[at])
    .map(([kind, label]) =>
      linkRow({ id: kind, label: markup(label), icon: kindIcon(kind) }, () => createRule(kind)),
    );
  return rows.length ? [heading(markup(title)), card(...rows)] : [];
}

const noDevices = () =>
  make(
    'div',
    { className: 'notice' },
    make('div', { className: 'picture' }, icon('plug')),
    make('p', {}, markup(items.NoRuleCreationPossibleMessage)),
  );

async function onDeviceReady(): Promise<void> {
  arrive();
  const content = (await Promise.all(sections.map(section))).flat();
  element('content').replaceChildren(...(content.length ? content : [noDevices()]));
}

element('content').append(make('div', { className: 'spinner' }));
// Without rules there is no list, and this is what the tab shows.
startPage({
  title: items.newCreateRuleTitle,
  ...(hasRules() ? { back: filePath.ENABLED_RULES } : { back: filePath.DEVICE_LIST, tab: 'rules' }),
  onDeviceReady,
});
