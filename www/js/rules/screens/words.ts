/** A rule in words: what it does, and when. All of it is plain text. */

import { items } from '../../../lang/lang.ts';
import {
  awayStates,
  doorWindowActionValues,
  keyChainRuleActionValues,
  moduleNotifyLevel,
  moduleTrigger,
  ruleAction,
} from '../../common/constants/rules.ts';
import { fillText, plainText, type Value } from '../../common/text.ts';
import { hoursAndMinutes, MINUTE } from '../../common/time.ts';
import { daysOf, deCodeDays, joinDays, returnDay } from '../../rulebook/model/days.ts';
import type { DeviceEntry, Kind, Numeric, RuleRecord } from '../../rulebook/model/record.ts';
import { convertMillisecondsToTF } from '../../rulebook/model/times.ts';
import { isAllDay, type Moment, type Window, windowOf } from '../../rulebook/model/window.ts';
import { returnSwitchStatus, shortDays } from '../../util/rule_texts.ts';
import { userPreferences } from '../../util/session.ts';
import { listOf } from '../editing/known_devices.ts';

const { ON, OFF } = ruleAction;

/** A text of the tables with its slots filled. Parsing is slow, and few of them hold markup. */
export const say = (text = '', ...values: Value[]): string =>
  fillText(/[<&]/.test(text) ? plainText(text) : text, ...values);

/** Parts of one line. Where it wraps, the dot stays behind. */
export const line = (...parts: (string | false | undefined)[]): string =>
  parts.filter(Boolean).join('\u00a0· ');

/**
 * Keeps a number and its unit, or a time and its AM or PM, on the same line.
 */
const unbroken = (text: string): string => text.replaceAll(' ', '\u00a0');

/**
 * Leaves out the units that count zero: 5400 reads "1 h 30 min" and 90 reads "1 min 30 sec". When
 * nothing is left, as with 0, it reads "0 min" rather than being empty.
 */
export function spanText(seconds: Numeric): string {
  const [hours, minutes] = hoursAndMinutes(Number(seconds));
  const parts = [
    [hours, items.DateTime_h],
    [minutes, items.DateTime_min],
    [Number(seconds) % MINUTE, items.DateTime_sec],
  ] as const;
  const words = parts.filter(([count]) => count > 0).map(([count, unit]) => `${count} ${say(unit)}`);
  return unbroken(words.join(' ') || `0 ${say(items.DateTime_min)}`);
}

/**
 * The sign is written apart from the span, since `spanText` drops counts below zero. -5400 becomes
 * "−1 h 30 min".
 */
export const offsetText = (offset: number): string =>
  `${offset < 0 ? '−' : '+'}${spanText(Math.abs(offset))}`;

/**
 * A number is a clock time in seconds of the day, and is passed on as such whatever the
 * converter's name says: 79200 reads "10:00 PM". Anything else follows the sun, and an offset of 0
 * isn't mentioned.
 */
export function momentText(moment: Moment): string {
  if (typeof moment === 'number')
    return unbroken(convertMillisecondsToTF(moment, userPreferences.getTimeFormat()));
  const sun = say(moment.sun === 'sunrise' ? items.SunRise : items.SunSet);
  return moment.offset ? `${sun} ${offsetText(moment.offset)}` : sun;
}

/**
 * Whole days are settled first, as they would otherwise read as a span from midnight to midnight.
 * `allDay` lets a caller use other words for them.
 */
export function timesText(window: Window, allDay = say(items.AllDay)): string {
  if (isAllDay(window)) return allDay;
  // Drops a missing end by comparing with undefined. A plain test for truth would also drop
  // midnight, which is 0.
  return [window.start, window.end]
    .flatMap(moment => (moment === undefined ? [] : momentText(moment)))
    .join(' - ');
}

export function daysText(days: string): string {
  // Brings the days into one order and form first, so that "Sun-Wed" and "Wed-Sun" read the same,
  // and "Weekdays-Weekends" can be recognised as daily.
  const tokens = joinDays(daysOf(days));
  // Not every language knows a range by its tokens, but each has a word for it.
  return say(shortDays(returnDay(deCodeDays(tokens) ?? '') ?? tokens));
}

export const whenText = (record: RuleRecord): string =>
  line(timesText(windowOf(record)), daysText(windowOf(record).days));

/**
 * A state that is missing or unknown reads as away.
 */
export const awayStateText = (state?: string | null): string =>
  say(state === awayStates.HOME ? items.NestIsHome : items.NestIsAway);

/**
 * The state may be a number or its text, hence the conversion before it is compared.
 */
export const triggerText = (state: Numeric): string =>
  say(Number(state) === moduleTrigger.TRIGGERED ? items.SensorClosed : items.SensorOpen);

/** What follows when the sensor is still again. */
function afterwardsText(kind: Kind, { StartAction, EndAction, SensorDuration = 0 }: DeviceEntry) {
  // Nothing is said when the end action is missing, is neither on nor off, or repeats the start
  // action, since the device then doesn't change. `line` leaves the undefined part out.
  const end = Number(EndAction);
  if ((end !== ON && end !== OFF) || end === Number(StartAction)) return undefined;
  // Only a motion rule speaks of motion that stops; the other kinds get the neutral wording.
  const [afterMotion, afterwards] =
    end === ON
      ? [items.RuleDetail_AfterMotionStopsTurnsOn, items.AfterwardsTurnsOn]
      : [items.RuleDetail_AfterMotionStopsTurnsOff, items.AfterwardsTurnsOff];
  return say(kind === 'motion' ? afterMotion : afterwards, spanText(SensorDuration));
}

/** What a notification can tell of, by `Level`. */
const events: Partial<Record<Kind, Record<number, string>>> = {
  notifyMotion: { [ON]: items.Motion },
  notifyPower: { [ON]: items.RuleOn, [OFF]: items.RuleOff },
  notifyModule: {
    [moduleNotifyLevel.TRIGGERED]: items.SensorClosed,
    [moduleNotifyLevel.NOT_TRIGGERED]: items.SensorOpen,
  },
  notifyFob: {
    [keyChainRuleActionValues.ARRIVES]: items.FobSensorArrives,
    [keyChainRuleActionValues.LEAVES]: items.FobSensorLeaves,
    [keyChainRuleActionValues.ARRIVESORLEAVES]: items.FobSensorArrivesorLeaves,
  },
  notifyDoor: {
    [doorWindowActionValues.OPENS]: items.DoorWindowOpens,
    [doorWindowActionValues.CLOSES]: items.DoorWindowCloses,
    [doorWindowActionValues.OPENSORCLOSES]: items.DoorWindowOpensorCloses,
  },
};

/**
 * The `true` asks for the 24-hour form whatever the person prefers, because this is a length and
 * not a time of day: 3600 reads "01:00", without AM or PM.
 */
export const periodText = (seconds: Numeric): string => convertMillisecondsToTF(Number(seconds), true);

/** What a notification tells of a device. */
export function eventText(kind: Kind, { Level = ON }: DeviceEntry): string {
  // An entry without a `Level` counts as on. In a power rule a `Level` that isn't in the table is
  // the number of seconds the power has to be on, so 3600 gives "Power is on for 01:00". For other
  // kinds an unlisted one gives an empty text.
  const event = events[kind]?.[Number(Level)];
  if (event || kind !== 'notifyPower') return say(event);
  return `${say(items.RuleIsOnForWODots)} ${periodText(Level)}`;
}

function lightText({ StartAction, Brightness, FadeIn = 0, FadeOut = 0 }: DeviceEntry): string {
  // Fades are stored in tenths of a second, while `spanText` takes seconds. A fade of 0 yields
  // false and drops out of the line.
  const fade = (label: string, tenths: Numeric) =>
    Number(tenths) > 0 && `${say(label)} ${spanText(Number(tenths) / 10)}`;
  // The brightness matters just when the light turns on, even if an entry that turns it off still
  // holds one.
  return line(
    Number(StartAction) === ON && Brightness,
    fade(items.fadeIn, FadeIn),
    fade(items.fadeOut, FadeOut),
  );
}

/** One device's own part in a rule. Empty where all do the same, which `doingText` tells. */
export function entryText({ kind }: RuleRecord, entry: DeviceEntry): string {
  // Whether a kind has a table of events decides if it is a notification, so a new kind of
  // notification needs an entry there or it is described as a switch.
  if (kind in events) return eventText(kind, entry);
  if (kind === 'schedule') return lightText(entry);
  if (kind === 'away' || kind === 'autoOff') return '';
  return line(say(returnSwitchStatus(entry.StartAction ?? ON)), afterwardsText(kind, entry));
}

/**
 * The end does the opposite of the action: a device turned on at the start is said to turn off at
 * the end, and the other way round. Without an end, only the start is told.
 */
function scheduleText(record: RuleRecord, action: number): string {
  const { start, end } = windowOf(record);
  const [first, then] =
    action === ON
      ? [items.TurnOnAt, items.RuleDetail_EndTimeOff]
      : [items.TurnOffAt, items.RuleDetail_EndTimeOn];
  return say(first, momentText(start)) + (end === undefined ? '' : ` ${say(then, momentText(end))}`);
}

/** The list's rows don't tell a door or a key fob from a motion sensor, but the device does. */
function notifyKindOf({ kind, Devices }: RuleRecord): Kind {
  // The first device speaks for the whole rule. A rule without devices, or with one from another
  // list, keeps the kind it has.
  const list = listOf(Object.keys(Devices)[0] ?? '');
  if (list === 'doors') return 'notifyDoor';
  return list === 'fobs' ? 'notifyFob' : kind;
}

/**
 * Kinds with a fixed sentence. Doors and key fobs are left out on purpose of the fallback in
 * `notificationText`, which tells their events instead.
 */
const notifiesOf: Partial<Record<Kind, string>> = {
  notifyMotion: items.NewSensorPowerRuleTitle,
  notifyModule: items.NewVantorRuleTitle,
  notifyPower: items.NewSensingPowerRuleTitle,
};

function notificationText(record: RuleRecord): string {
  // The kind has to be settled before the events are looked up, as the same `Level` is read from a
  // different table for each kind.
  const kind = notifyKindOf(record);
  // A set, so that several devices with the same event are told of once; different events are
  // joined, as in "opens / closes".
  const told = new Set(Object.values(record.Devices).map(entry => eventText(kind, entry)));
  return say(notifiesOf[kind]) || [...told].join(' / ');
}

/** What a rule does. That of a schedule holds its times. */
export function doingText(record: RuleRecord, awayState?: string | null): string {
  // Each action once, in the order the devices bring them. The conversion makes 1 and "1" the same
  // action.
  const actions = [...new Set(Object.values(record.Devices).map(entry => Number(entry.StartAction)))];
  const switches = (cause: string) =>
    `${say(cause)}: ${actions.map(action => say(returnSwitchStatus(action))).join(' / ')}`;
  switch (record.kind) {
    case 'schedule':
      // When some devices turn on and others off, each action gets its own text with the same
      // times.
      return actions.map(action => scheduleText(record, action)).join(' / ');
    case 'away':
      return say(items.MakeItLookLikeSomeoneIsHome);
    case 'autoOff':
      // A countdown that isn't set reads as "0 min".
      return `${say(items.AutoOff)}: ${say(items.AfterOnFOR)} ${spanText(record.CountdownTime ?? 0)}`;
    case 'motion':
      return switches(items.NewMotionRuleTitle);
    case 'module':
      return switches(items.NewVantorRuleTitle);
    case 'thermostat':
      return switches(awayStateText(awayState));
    // The kinds that are not named above are treated as notifications.
    default:
      return `${say(items.NotifyMe)}: ${notificationText(record)}`;
  }
}
