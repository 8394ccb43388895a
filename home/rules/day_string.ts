/** How a device reads the string of one day: "2|28800,1|72000,0#48.1,11.6$0,0". */
import { ledCapabilities } from '../../www/js/common/constants/bridge_devices.ts';
import { Refusal } from '../faults.ts';
import type { Order, Target } from './switching.ts';
import { DAY, type Place, readTime, type Span, type Time } from './times.ts';

/** While it is open, the sensor switches its targets. */
export interface Watch extends Span {
  /** What the sensor must come to say. */
  senses: boolean;
  targets: Target[];
}

export interface Day {
  steps: { time: Time; order: Order }[];
  away: Span[];
  watches: Watch[];
  place?: Place;
}

/** A bulb is told of the motion rules that it is in, but it is the sensor that switches it. */
const BULB_IN_MOTION_RULE = '5;0;0;';

function number(text = ''): number {
  if (!/^-?\d+(\.\d+)?$/.test(text)) throw new Refusal(`No number in a schedule: "${text}"`);
  return Number(text);
}

function readOrder(value: string): Order {
  const [capability, setting] = value.split('=');
  if (capability === ledCapabilities.DIMMING) {
    const [level, tenths] = (setting ?? '').split(':');
    return { level: number(level), fade: number(tenths) / 10 };
  }
  const action = number(capability === ledCapabilities.ONOFF ? setting : value);
  if (action !== 0 && action !== 1) throw new Refusal(`No action in a schedule: "${value}"`);
  return { isOn: action === 1 };
}

function readTarget(text: string): Target {
  const [id = '', start, seconds, end] = text.split(',');
  return { id, start: number(start), seconds: number(seconds), end: number(end) };
}

/** A string that is out of form is refused as a whole. */
export function readDay(text: string): Day {
  const day: Day = { steps: [], away: [], watches: [] };
  if (text === '' || text === '(null)') return day;
  const [, list = '', position, tail] = /^([^#$]*)(?:#([^$]*))?(?:\$(.*))?$/.exec(text) ?? [];
  const [count, ...written] = list.split('|');
  if (number(count) !== written.length) throw new Refusal(`Miscounted schedule: "${text}"`);
  if (position) {
    const [latitude, longitude] = position.split(',');
    day.place = { latitude: number(latitude || '0'), longitude: number(longitude || '0') };
  }

  const offsets = tail ? tail.split(',').map(number) : [];
  const entries = written.map((entry, at) => {
    const [, time, value = '', bracket] = /^([^,]*),([^,]*)(?:,\[(.*)\])?$/.exec(entry) ?? [];
    // A switch may get just two offsets: one for switching on, one for switching off.
    const isByAction = offsets.length === 2 && !value.includes('=');
    const offset = offsets[isByAction ? Number(value === '0') : at];
    return { time: readTime(number(time), offset), value, bracket };
  });

  // What opens a span is followed by its own end.
  for (let entry = entries.shift(); entry; entry = entries.shift()) {
    const { time, value, bracket } = entry;
    if (bracket === undefined && !time.isAway) {
      day.steps.push({ time, order: readOrder(value) });
      continue;
    }
    const end = entries[0]?.bracket === undefined ? entries.shift() : undefined;
    const span = { from: time, to: end?.time ?? readTime(DAY) };
    if (bracket === undefined) day.away.push(span);
    else if (!bracket.startsWith(BULB_IN_MOTION_RULE)) {
      const targets = bracket.split(';').slice(3).map(readTarget);
      day.watches.push({ ...span, senses: number(value) !== 0, targets });
    }
  }
  return day;
}
