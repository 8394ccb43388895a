/** What a device holds, for people: its calendar as it reads it, and the rules that it takes from its file. */
import { ruleKinds } from '../../www/js/common/constants/rules.ts';
import type { Devices } from '../devices/devices.ts';
import type { Day } from './day_string.ts';
import type { Row, Rule } from './file.ts';
import { keyOf, named, udnIn } from './ids.ts';
import type { Keeper } from './keeper.ts';
import { causeOf, spanOf } from './reactions.ts';
import { type Order, orderOf, type Target } from './switching.ts';
import { DAY, dayNames, type Span, type Time, weekdaysOf } from './times.ts';

/**
 * What `inWords` makes for one key. A line pairs the days, already merged and named, with the text
 * that holds on them.
 */
export interface WeekInWords {
  key: string;
  name: string;
  lines: [days: string, what: string][];
}

/**
 * Whole minutes are told as such, anything else in seconds: 120 gives "2 min", 90 gives "90 s".
 */
const length = (seconds: number): string => (seconds % 60 ? `${seconds} s` : `${seconds / 60} min`);

/**
 * An offset of -1800 at sunrise reads "30 min before sunrise"; without an offset the sun's name
 * stands alone.
 */
function time({ seconds, sun, offset }: Time): string {
  if (sun) return offset ? `${length(Math.abs(offset))} ${offset < 0 ? 'before' : 'after'} ${sun}` : sun;
  // Counting from the epoch and printing in UTC keeps the home's time zone out of it. Times past a
  // day wrap: 90000 gives 01:00.
  return new Date(seconds * 1000).toISOString().slice(11, seconds % 60 ? 19 : 16);
}

const span = ({ from, to }: Span): string =>
  to.seconds - from.seconds === DAY ? 'all day' : `from ${time(from)} to ${time(to)}`;

/**
 * A level outweighs `isOn`, and level 0 reads as off. 128 of 255 gives "to 50 %". An order with
 * neither, as `orderOf` makes of other actions, leaves the device as it is.
 */
function order({ isOn, level, fade }: Order): string {
  if (level === undefined) return isOn === undefined ? 'as it is' : isOn ? 'on' : 'off';
  return `${level ? `to ${Math.round(level / 2.55)} %` : 'off'}${fade ? ` within ${length(fade)}` : ''}`;
}

/**
 * The ranges match just when the weekdays come in ascending order, which `inWords` sees to.
 */
function days(weekdays: number[]): string {
  const ranges: Record<string, string> = { '0123456': 'Every day', '01234': 'Weekdays', '56': 'Weekends' };
  return ranges[weekdays.join('')] ?? weekdays.map(weekday => dayNames[weekday]).join(', ');
}

/**
 * An id that is the group's own gets the group's name, one of a single device its friendly name.
 */
function nameOf(devices: Devices, id: string): string {
  const { groupID, groupName, friendlyName } = named(devices, id)[0]?.record.properties ?? {};
  return (groupID === keyOf(id) ? groupName : friendlyName) ?? 'A device that is gone';
}

/**
 * The steps of a day form one text, so two days share that line only if all their steps agree.
 */
function ofCalendar({ steps, away, watches }: Day, devices: Devices): string[] {
  const target = ({ id, start, seconds, end }: Target) =>
    `${nameOf(devices, id)} ${order(orderOf(start))}, ${order(orderOf(end))} ${length(Math.max(0, seconds))} later`;
  const timed = steps.map(step => `${order(step.order)} at ${time(step.time)}`);
  return [
    ...(timed.length ? [timed.join(', ')] : []),
    ...away.map(times => `Away mode ${span(times)}`),
    ...watches.map(
      watch =>
        `when it ${watch.senses ? 'senses' : 'rests'}, ${span(watch)}: ${watch.targets.map(target).join('; ')}`,
    ),
  ];
}

function ofFile(rule: Rule, row: Row, keeper: Keeper): string[] {
  const when = span(spanOf(row));
  if (rule.kind === ruleKinds.COUNTDOWN_TIMER) return [`off after ${length(row.CountdownTime)}, ${when}`];
  if (rule.kind === ruleKinds.EVENT_CONTROLLED)
    return [`${order(orderOf(row.StartAction))} when the thermostat says ${row.ZBCapabilityStart}, ${when}`];
  // A rule without a message, or whose message the keeper doesn't hold, gives no line.
  const message = rule.message && keeper.messages.get(rule.message.id);
  if (!message) return [];
  const cause = causeOf(rule, row);
  const event = typeof cause === 'string' ? cause : `has been on for ${length(cause.onFor)}`;
  return [`notifies${message.text && ` "${message.text}"`} when it ${event}, ${when}`];
}

/** One for each of its own that has anything to do. Days that are alike share a line. */
export function inWords(keeper: Keeper, devices: Devices): WeekInWords[] {
  // By key, then by text, the weekdays on which it holds. Maps keep the order of insertion, so
  // calendar lines come before those from the file.
  const said = new Map<string, Map<string, Set<number>>>();
  const say = (key: string, texts: string[], weekdays: number[]) => {
    // A `DayID` that stands for no weekday must not leave a line without days.
    for (const text of weekdays.length ? texts : []) {
      const lines = said.get(key) ?? new Map<string, Set<number>>();
      said.set(key, lines.set(text, new Set([...(lines.get(text) ?? []), ...weekdays])));
    }
  };
  for (const [key, calendar] of keeper.calendars)
    for (const [weekday, day] of calendar.days.entries())
      say(udnIn(key), ofCalendar(day, devices), [weekday]);
  for (const rule of keeper.copy?.file.enabled ?? [])
    for (const row of rule.rows.filter(({ DeviceID }) => udnIn(DeviceID) === keeper.device.udn))
      say(udnIn(keyOf(row.DeviceID)), ofFile(rule, row, keeper), weekdaysOf(row.DayID));
  // Days may have been added in any order: 6 and then 5 must become "56" to read "Weekends".
  // Sorting as text does for single digits.
  return Array.from(said, ([key, lines]) => ({
    key,
    name: nameOf(devices, key),
    lines: Array.from(lines, ([text, weekdays]) => [days([...weekdays].sort()), text]),
  }));
}
