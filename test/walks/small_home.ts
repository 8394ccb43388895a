/** A home with a few devices of each way to get a week, and a rule for each switch. */
import type { Device, Seed } from '../../home/devices/device.ts';
import { bridge, whiteBulb } from '../../home/devices/lighting.ts';
import { Home } from '../../home/home.ts';
import { saveRules } from '../../home/rules/other_phone.ts';
import { inWords } from '../../home/rules/words.ts';
import { ruleKinds } from '../../www/js/common/constants/rules.ts';
import type { Offered } from '../../www/js/rulebook/model/entries.ts';
import { type StoredRule, shownName } from '../../www/js/rulebook/model/rows.ts';
import type { Content } from './told.ts';

const link: Seed = { kind: bridge, serial: '231447B0100601', name: 'Bridge' };
const bridgeUDN = `uuid:${bridge.udnPrefix}-1_0-${link.serial}`;
const bulb = (udn: string, name: string): Seed => ({
  kind: whiteBulb,
  serial: udn,
  name,
  information: { udn, bridgeUDN },
});
const seeds: Seed[] = [
  { kind: 'Lightswitch', serial: '221430K1300103', name: 'Hallway' },
  { kind: 'Socket', serial: '221430K1200101', name: 'Lamp' },
  { kind: 'Socket', serial: '221430K1200102', name: 'Fan' },
  link,
  bulb('94103EF6BF428603', 'Bedside'),
  bulb('94103EF6BF428604', 'Desk'),
];

export const switches = ['Hallway', 'Lamp', 'Fan'];
/** What can be in a rule, and what can fail. */
export const ruled = [...switches, 'Bedside', 'Desk'];
export const hosts = [...switches, 'Bridge'];

export const deviceNamed = ({ devices }: Home, name: string): Device =>
  devices.all.find(({ record }) => record.properties.friendlyName === name)!;

/** As an editor offers it. */
export function offered(home: Home, name: string): Offered {
  const { udn: id, bridgeUDN } = deviceNamed(home, name).record.information;
  return { id, name, ...(bridgeUDN && { bridgeUDN }) };
}

export function nameOf({ devices }: Home, id: string): string {
  const device = devices.all.find(({ udn }) => id.endsWith(udn));
  return device?.record.properties.friendlyName ?? id;
}

const HOUR = 3600;

export function openSmallHome(): Home {
  const home = new Home('empty');
  for (const seed of seeds) home.devices.add(seed);
  const rows = (name: string) => [
    {
      DeviceID: deviceNamed(home, name).udn,
      StartTime: 8 * HOUR,
      RuleDuration: 12 * HOUR,
      EndTime: 20 * HOUR,
      StartAction: 1,
      EndAction: 0,
    },
  ];
  const first = switches.map((name, at) => ({
    name: `Rule ${at + 1}`,
    kind: ruleKinds.TIME_INTERVAL,
    rows: rows(name),
  }));
  saveRules(home.rules, first);
  return home;
}

/** Every name that a rule ever has begins with this. */
export const ruleOf = (name: string): string => /^Rule \d+/.exec(name)![0];

export const hoursText = (start: number, end: number): string => `${start}-${end}`;

/** Two people may each add or take out one. */
export const devicesIn = (names: string[]): Record<string, boolean> =>
  Object.fromEntries(ruled.map(name => [name, names.includes(name)]));

export function contentOf(home: Home, { Name, State, rows }: StoredRule): Content {
  const [row] = rows;
  const start = (row?.StartTime ?? 0) / HOUR;
  return {
    name: shownName(Name),
    isEnabled: State === '1',
    hours: hoursText(start, start + (row?.RuleDuration ?? 0) / HOUR),
    ...devicesIn(rows.map(({ DeviceID }) => nameOf(home, DeviceID))),
  };
}

/** What it does at one time has no order, and neither have the rules that ask for it. */
const inOrder = (line: string): string =>
  line
    .split(', ')
    .sort((one, other) => one.slice(-5).localeCompare(other.slice(-5)) || one.localeCompare(other))
    .join(', ');

/** What each device does all week, by its name. */
export const weeksOf = ({ rules, devices }: Home): Record<string, string> =>
  Object.fromEntries(
    rules.keepers
      .flatMap(keeper => inWords(keeper, devices))
      .map(({ name, lines }) => [name, lines.map(([days, what]) => `${days}: ${inOrder(what)}`).join('; ')]),
  );

/** What each would do if it made its week of the newest file. They do so from now on. */
export function weeksOfNewestFile(home: Home): Record<string, string> {
  const { keepers } = home.rules;
  const copy = home.rules.newest();
  for (const keeper of keepers) {
    keeper.copy = copy;
    keeper.process();
  }
  return weeksOf(home);
}
