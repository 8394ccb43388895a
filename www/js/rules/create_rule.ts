/** The chooser: the kinds of rules that the home's devices allow. */

import { items } from '../../lang/lang.ts';
import { filePath } from '../common/pages.ts';
import { make, markup } from '../page/element.ts';
import { startPage } from '../page/frame.ts';
import { linkRow } from '../page/rows.ts';
import { kinds } from '../rulebook/model/kind_table.ts';
import type { Kind } from '../rulebook/model/record.ts';
import { hasRules } from '../rulebook/store/storage.ts';
import { findDevices } from './editing/devices.ts';
import { createRule } from './editing/draft.ts';
import { draw, drawSpinner, section } from './screens/form.ts';
import { arrive, emptyNotice } from './screens/hub.ts';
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

async function offer([title, entries]: (typeof sections)[number]): Promise<HTMLElement[]> {
  const all = Object.entries(entries) as [Kind, string][];
  const possible = await Promise.all(all.map(([kind]) => isPossible(kind)));
  const rows = all
    .filter((_, at) => possible[at])
    .map(([kind, label]) =>
      linkRow({ id: kind, label: markup(label), icon: kindIcon(kind) }, () => createRule(kind)),
    );
  return section(title, ...rows);
}

const noDevices = () => emptyNotice('plug', make('p', {}, markup(items.NoRuleCreationPossibleMessage)));

async function onDeviceReady(): Promise<void> {
  arrive();
  const content = (await Promise.all(sections.map(offer))).flat();
  draw(...(content.length ? content : [noDevices()]));
}

drawSpinner();
// Without rules there is no list, and this is what the tab shows.
startPage({
  title: items.newCreateRuleTitle,
  ...(hasRules() ? { back: filePath.ENABLED_RULES } : { back: filePath.DEVICE_LIST, tab: 'rules' }),
  onDeviceReady,
});
