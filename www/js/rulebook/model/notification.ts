/** What notification rules have of their own: the events they tell of, their message, and how often it may come. */

import {
  doorWindowActionValues as door,
  keyChainRuleActionValues as fob,
  moduleNotifyLevel,
  ruleAction,
} from '../../common/constants/rules.ts';
import { DAY, HOUR, MINUTE } from '../../common/time.ts';
import { type Offered, setDevice } from './entries.ts';
import { DEFAULT_FREQUENCY } from './kind_table.ts';
import type { Kind, Numeric, RuleRecord } from './record.ts';

const { ON, OFF } = ruleAction;

/** Nothing in the app needs it. */
export const ruleDrawerVal = { ON: 'on', OFF: 'off', ON_FOR: 'on_for' } as const;

export type DrawerState = (typeof ruleDrawerVal)[keyof typeof ruleDrawerVal];

/** The one without a level takes a period: its seconds are the level. */
export type Event = readonly [state: DrawerState, Level?: number];

const events: Partial<Record<Kind, Event[]>> = {
  notifyPower: [['on', ON], ['off', OFF], ['on_for']],
  notifyMotion: [['on', ON]],
  notifyModule: [
    ['off', moduleNotifyLevel.NOT_TRIGGERED],
    ['on', moduleNotifyLevel.TRIGGERED],
  ],
  notifyFob: [
    ['on', fob.ARRIVESORLEAVES],
    ['off', fob.ARRIVES],
    ['on_for', fob.LEAVES],
  ],
  notifyDoor: [
    ['on', door.OPENSORCLOSES],
    ['off', door.OPENS],
    ['on_for', door.CLOSES],
  ],
};

export const eventsOf = (kind: Kind): Event[] => events[kind] ?? [];

export function stateOf(kind: Kind, Level?: Numeric): DrawerState | undefined {
  const all = eventsOf(kind);
  const otherwise = kind === 'notifyModule' ? all[0] : all.at(-1);
  return (all.find(([, level]) => level === Number(Level)) ?? otherwise)?.[0];
}

export const DEFAULT_PERIOD = 5 * MINUTE;

/** The record with that event of a device. Its devices stand in the order of `listed`, after those that it lacks. */
export function setEvent(
  record: RuleRecord,
  listed: readonly Offered[],
  device: Offered,
  Level: Numeric,
): RuleRecord {
  const { [device.id]: _, ...others } = record.Devices;
  const { Devices } = setDevice({ ...record, Devices: others, Earlier: undefined }, device, {
    Level,
    SensorDuration: record.SensorDuration,
  });
  const place = (id: string) => listed.findIndex(each => each.id === id);
  const entries = Object.entries(Devices).sort(([one], [other]) => place(one) - place(other));
  return { ...record, Devices: Object.fromEntries(entries) };
}

/** Rules of doors and key fobs are stored without one. */
export const hasMessage = (kind: Kind): boolean => kind !== 'notifyFob' && kind !== 'notifyDoor';

const DEFAULT_MESSAGE = 'Something happened.';
export const LONGEST_MESSAGE = 150;

export const messageAsTyped = (kept: string): string => kept.replaceAll('&lt', '<').replaceAll('&gt', '>');

export function setMessage(record: RuleRecord, typed: string): RuleRecord {
  const Message = typed.replaceAll('<', '&lt').replaceAll('>', '&gt');
  const NM_FlagOne = Object.keys(record.Devices).length === 1;
  return { ...record, NotifyMessage: Message, Message, NM_FlagOne, NM_FlagMult: !NM_FlagOne };
}

const EVERY_TIME = 1;

const usual = [5 * MINUTE, 10 * MINUTE, 15 * MINUTE, 30 * MINUTE, HOUR, 2 * HOUR, 3 * HOUR];

const ofPower = {
  field: 'Frequency',
  choices: [EVERY_TIME, ...usual, 12 * HOUR, DAY],
  daily: 'Day',
} as const;

const ofSensors = {
  field: 'NotificationDuration',
  choices: [...usual, 6 * HOUR, 12 * HOUR, DAY],
  daily: 'Once per day / time interval',
} as const;

/** Where a record keeps the least seconds between two notifications, and which a person can choose. */
export const frequencyOf = (kind: Kind) =>
  kind === 'notifyMotion' || kind === 'notifyModule' ? ofSensors : ofPower;

export function convertFrequencyToHowOftenValue(seconds: number, kind: Kind): string {
  if (seconds === EVERY_TIME) return 'notify every time';
  if (seconds === DAY) return frequencyOf(kind).daily;
  return seconds < HOUR ? `${Math.floor(seconds / MINUTE)} min` : `${Math.floor(seconds / HOUR)} hr`;
}

export function howOftenOf(record: RuleRecord): string {
  const seconds = Number(record[frequencyOf(record.kind).field] ?? DEFAULT_FREQUENCY);
  return record.HowOften ?? convertFrequencyToHowOftenValue(seconds, record.kind);
}

export const setFrequency = (record: RuleRecord, seconds: number): RuleRecord => ({
  ...record,
  [frequencyOf(record.kind).field]: seconds,
  HowOften: convertFrequencyToHowOftenValue(seconds, record.kind),
});

export function withDefaults(record: RuleRecord): RuleRecord {
  const { field } = frequencyOf(record.kind);
  const NotifyMessage = record.NotifyMessage || DEFAULT_MESSAGE;
  return { ...record, NotifyMessage, [field]: record[field] ?? DEFAULT_FREQUENCY };
}
