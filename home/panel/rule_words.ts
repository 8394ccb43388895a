/*
 * Picks the time span and the actions out of a rule's parameters for the device cards.
 */
import type { EngineRule } from '../../www/js/app/libs/rulesEngine/rule.ts';

/** A rule of an appliance, as the shell was last told, in one line. */
export function inWords({ id, enabled, parameters }: EngineRule): string {
  const {
    'when-days': days,
    'when-time': time,
    'when-duration': duration,
    'action-start': start,
  } = parameters;
  // Seconds since midnight, read as UTC so that the browser's time zone can't shift them: 68400
  // gives 19:00, and 90000 runs past midnight to 01:00.
  const clockTime = (seconds: number) => new Date(seconds * 1000).toISOString().slice(11, 16);
  const [from, length] = [Number(time) || 0, Number(duration) || 0];
  const when = days
    ? `${days.join(', ')} ${clockTime(from)} to ${clockTime(from + length)}`
    : 'on its condition';
  const { notifications, ...changes } = start ?? {};
  const what = Object.entries(changes).map(([name, value]) => `${name} ${value}`);
  if (notifications) what.push('tells the phone');
  return `Rule ${id}${enabled === 'true' ? '' : ' (off)'}: ${[when, ...what].join(', ')}`;
}
