/** What people choose in the editors, for rules of all kinds. */
import {
  awayStates,
  doorWindowActionValues,
  keyChainRuleActionValues,
  moduleNotifyLevel,
  moduleTrigger,
  ruleAction,
} from '../../www/js/common/constants/rules.ts';
import { HOUR } from '../../www/js/common/time.ts';
import { dropDevice, setDevice } from '../../www/js/rulebook/model/entries.ts';
import { freshRecord, kinds } from '../../www/js/rulebook/model/kind_table.ts';
import type { DeviceEntry, Kind, RuleRecord } from '../../www/js/rulebook/model/record.ts';
import { notificationOf, type StoredRule } from '../../www/js/rulebook/model/rows.ts';
import { toStored } from '../../www/js/rulebook/model/stored.ts';
import { setWindow } from '../../www/js/rulebook/model/window.ts';
import type { Chance } from './chance.ts';
import { offered } from './small_home.ts';

/** For the whole rule, and for each of its devices. */
interface Choices {
  /**
   * Each entry is one possible choice, merged into the record or the device's entry. A kind
   * without a list has nothing to choose there.
   */
  rule?: Partial<RuleRecord>[];
  device?: DeviceEntry[];
}

const { ON, OFF } = ruleAction;
const onOrOff = [{ StartAction: ON }, { StartAction: OFF }];
const lengths = [60, 600, 1800].map(SensorDuration => ({ SensorDuration }));
const levels = (...all: number[]) => all.map(Level => ({ Level }));
const messages = ['Look!', "It's on"].map(NotifyMessage => ({ NotifyMessage }));
const [module, thermostat] = [offered.moduleSensors[0]!.id, offered.thermostats[0]!.id];
/**
 * Taken by position, so `offered.motionSensors` has to keep the stairs first and the cellar
 * second.
 */
const [stairs, cellar] = offered.motionSensors.map(({ id }) => id);

const choices: Record<Kind, Choices> = {
  schedule: { device: onOrOff },
  away: {},
  autoOff: { rule: [300, 900, 3600].map(CountdownTime => ({ CountdownTime })) },
  motion: {
    rule: [stairs, cellar, `${stairs},${cellar}`].map(SelectedSensors => ({ SelectedSensors })),
    device: lengths,
  },
  module: {
    rule: Object.values(moduleTrigger).map(state => ({ Sensors: { [module]: { state } } })),
    device: lengths,
  },
  thermostat: {
    rule: Object.values(awayStates).map(awayState => ({ nests: { [thermostat]: { awayState } } })),
    device: onOrOff,
  },
  notifyMotion: { rule: messages },
  notifyModule: { rule: messages, device: levels(...Object.values(moduleNotifyLevel)) },
  notifyPower: { rule: messages, device: levels(ON, OFF, 3600) },
  notifyFob: { device: levels(...Object.values(keyChainRuleActionValues)) },
  notifyDoor: { device: levels(...Object.values(doorWindowActionValues)) },
};

type Choose = (record: RuleRecord, chance: Chance) => RuleRecord;

const chooseTimes: Choose = (record, chance) => {
  // The start is at 11 at the latest and the end at 12 at the earliest, so a window doesn't run
  // past midnight or end before it starts.
  const [start, end] = [chance.between(1, 11) * HOUR, chance.between(12, 23) * HOUR];
  const days = chance.oneOf(['Daily', 'Weekdays', 'Weekends', 'Mon-Wed-Fri']);
  // Other kinds get an end in all cases, a schedule in about seven of ten. Without one the key is
  // left out, not set to undefined.
  const hasEnd = record.kind !== 'schedule' || chance.hits(0.7);
  return setWindow(record, { days, start, ...(hasEnd && { end }) });
};

/** One joins, leaves, or does something else. */
const chooseDevice: Choose = (record, chance) => {
  const { kind, Devices } = record;
  // Drawn from all lists that the kind can use, whether the device is in the rule or not. One that
  // isn't joins. One that is leaves half of the time, and otherwise has its choice drawn anew. The
  // last device may leave too, which `change` then turns down.
  const device = chance.oneOf(kinds[kind].devices.flatMap(list => offered[list]));
  if (device.id in Devices && chance.hits(0.5)) return dropDevice(record, device.id);
  return setDevice(record, device, chance.oneOf(choices[kind].device ?? [{}]));
};

/**
 * A choice replaces the whole field, so the sensors chosen before are gone and not added to.
 */
const chooseRest: Choose = (record, chance) => ({
  ...record,
  ...chance.oneOf(choices[record.kind].rule ?? [{}]),
});

const all = [chooseTimes, chooseDevice, chooseRest];

/** As a save stores it. Nothing when it lacks something. */
export const stored = (record: RuleRecord): StoredRule | undefined =>
  toStored({ SensorDuration: 440_600_000, ...record }, '');

/** All that a rule does, whatever it is called, whether it runs, and which ids it has. */
export function doingsOf(rule: StoredRule): string {
  const { Type, rows, pairs = [], powerMessage = {}, sensorMessage = {} } = rule;
  // Values without their keys, so a rule reads as one line of text that can be compared.
  const parts = [...rows, ...pairs, powerMessage, sensorMessage].map(part => Object.values(part).join(' '));
  // The notification's id is replaced by fixed words and a device's id is cut to its kind:
  // 'uuid:Socket-1_0-12AB' becomes 'Socket'. Two rules that differ in ids alone then give the same
  // text.
  const text = [Type, ...parts.filter(Boolean)]
    .join('; ')
    .replaceAll(`${notificationOf(rule)?.NotifyRuleID}`, 'its id');
  // The home has one device of each kind on its network.
  return text.replace(/uuid:(\w+)-1_0-\w+/g, '$1');
}

/** All of a new rule, or one thing of another. It does something else then, and lacks nothing. */
export function change(record: RuleRecord, chance: Chance): RuleRecord {
  // Undefined for a record that can't be stored yet, and then any result that can be stored is
  // accepted.
  const before = stored(record);
  // Each round starts again from `record`, so rejected choices don't pile up. It ends because
  // `chance` moves on and draws others. Turned down are a record without devices, one that lacks
  // something and one that does the same as before.
  for (;;) {
    const chosen = record.id ? [chance.oneOf(all)] : all;
    const changed = chosen.reduce((so, choose) => choose(so, chance), record);
    const after = Object.keys(changed.Devices).length ? stored(changed) : undefined;
    if (after && (!before || doingsOf(after) !== doingsOf(before))) return changed;
  }
}

/**
 * Draws the kind first, with the same odds for each. The fresh record then goes through times,
 * device and rest.
 */
export const create = (chance: Chance): RuleRecord =>
  change(freshRecord(chance.oneOf(Object.keys(kinds) as Kind[])), chance);
