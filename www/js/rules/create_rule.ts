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
import { unlistedNotice } from './screens/unlisted.ts';

type Entries = Partial<Record<Kind, string>>;

/**
 * A kind without an entry here is never offered, however many of its devices are found; notifyFob
 * and notifyDoor are such kinds. Sections and rows appear in this order.
 */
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

/**
 * A kind is possible when every search made for it finds at least one device. With triggers set,
 * one switch and no sensor give lengths 1 and 0, and the 0 rules the kind out.
 */
async function findPossible(): Promise<{ possible: Set<Kind>; isComplete: boolean }> {
  const searches = (Object.keys(kinds) as Kind[]).map(async kind => {
    const { devices, triggers } = kinds[kind];
    // The lists in devices go into one search and are alternatives: a device from one of them is
    // enough. triggers is wrapped twice to become a search of its own, which must succeed as well.
    const needed = await Promise.all(
      [devices, ...(triggers ? [[triggers]] : [])].map(lists => findDevices(...lists)),
    );
    return { kind, needed };
  });
  const found = await Promise.all(searches);
  const possible = found.filter(({ needed }) => needed.every(({ devices }) => devices.length));
  // One list that can't be had makes the whole answer incomplete, even when each kind is already
  // possible.
  return {
    possible: new Set(possible.map(({ kind }) => kind)),
    isComplete: found.every(({ needed }) => needed.every(({ isComplete }) => isComplete)),
  };
}

function offer([title, entries]: (typeof sections)[number], possible: Set<Kind>): HTMLElement[] {
  const rows = (Object.entries(entries) as [Kind, string][])
    .filter(([kind]) => possible.has(kind))
    .map(([kind, label]) =>
      linkRow({ id: kind, label: markup(label), icon: kindIcon(kind) }, () => createRule(kind)),
    );
  return section(title, ...rows);
}

const noDevices = () => emptyNotice('plug', make('p', {}, markup(items.NoRuleCreationPossibleMessage)));

async function load(): Promise<void> {
  const { possible, isComplete } = await findPossible();
  const content = sections.flatMap(entries => offer(entries, possible));
  const unlisted = !isComplete && unlistedNotice(load);
  // With nothing to offer, an incomplete search shows the unlisted notice, since devices may exist
  // that weren't found. Only a complete one may say that there are none.
  if (content.length) draw(...content, unlisted);
  else draw(unlisted ? emptyNotice('plug', unlisted) : noDevices());
}

function onDeviceReady(): Promise<void> {
  arrive();
  return load();
}

drawSpinner();
// Without rules there is no list, and this is what the tab shows.
startPage({
  title: items.newCreateRuleTitle,
  ...(hasRules() ? { back: filePath.ENABLED_RULES } : { back: filePath.DEVICE_LIST, tab: 'rules' }),
  onDeviceReady,
});
