/** A home with devices of each way to get a week, and some rules. */
import type { Device } from '../../home/devices/device.ts';
import { bridge } from '../../home/devices/lighting.ts';
import { Home } from '../../home/home.ts';
import { saveRules } from '../../home/rules/other_phone.ts';
import { inWords } from '../../home/rules/words.ts';
import { seeds } from '../../home/seeds.ts';
import type { Offered } from '../../www/js/rulebook/model/entries.ts';
import type { DeviceList } from '../../www/js/rulebook/model/kind_table.ts';
import { notificationOf, type StoredRule } from '../../www/js/rulebook/model/rows.ts';

/** What can fail. */
export const hosts = ['Hallway', 'Reading lamp', 'Washing machine', 'Garage door', 'Stairs', 'Link'];
const thermostat = 'Ground floor';
const behindLink = ['Desk', 'Bedside', 'Cellar', 'Terrace door', 'School bag'];

const own = seeds.lived_in!()
  .map(seed => (seed.kind === bridge ? { ...seed, name: 'Link' } : seed))
  .filter(({ name = '' }) => [...hosts, thermostat, ...behindLink].includes(name));

export const deviceNamed = ({ devices }: Home, name: string): Device =>
  devices.all.find(({ record }) => record.properties.friendlyName === name)!;

export function openSmallHome(rules: StoredRule[] = []): Home {
  const home = new Home('empty');
  for (const seed of own) home.devices.add(seed);
  const added = rules.map(rule => {
    const { NotifyRuleID: id, message: text, seconds } = notificationOf(rule) ?? {};
    const message = id && { id: `${id}`, text: `${text}`, seconds: Number(seconds) };
    return { name: rule.Name, kind: rule.Type, rows: rule.rows, ...(message && { message }) };
  });
  if (added.length) saveRules(home.rules, added);
  return home;
}

const sample = openSmallHome();
sample.close();

function offer(name: string): Offered {
  const { record, values } = deviceNamed(sample, name);
  const { udn, bridgeUDN, mac } = record.information;
  if ('levelControl' in values) return { id: udn, name, ...(bridgeUDN && { bridgeUDN }) };
  if (bridgeUDN) return { id: `${bridgeUDN}:${mac}`, name };
  return { id: 'switch' in values ? `${udn}:sensor:switch` : udn, name };
}

/** What the editors offer. */
export const offered: Record<DeviceList, Offered[]> = {
  switches: [offer('Hallway'), offer('Reading lamp')],
  energySwitches: [offer('Washing machine')],
  relays: [offer('Garage door')],
  moduleSensors: [offer('Garage door')],
  bulbs: [offer('Desk'), offer('Bedside')],
  motionSensors: [offer('Stairs'), offer('Cellar')],
  thermostats: [offer(thermostat)],
  doors: [offer('Terrace door')],
  fobs: [offer('School bag')],
};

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
      .map(({ name, lines }) => [
        name,
        lines
          .map(([days, what]) => `${days}: ${inOrder(what)}`)
          .sort()
          .join('; '),
      ]),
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
