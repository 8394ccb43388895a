/** Times of day as schedules have them: whole seconds after local midnight. */
import { DAY } from '../../../common/time.ts';
import { getSecondsFromTime, getWeekday, secondsToTime } from '../pickerArrays.ts';

/** The days as rules name them, by their numbers: Sunday is 0. */
export const dayNames: readonly string[] = Array.from({ length: 7 }, (_, day) => getWeekday(day));

/** An end before the start lies on the next day. */
export const duration = (start: number, end: number): number => (end < start ? DAY : 0) + end - start;

/** "5:28am". A time on the next day shows as its time of day. */
export const timeText = (seconds: number | string): string =>
  secondsToTime(Number(seconds)).replace(/^0/, '');

export const markHalfOfDay = (time: string): string => time.replace(/[ap]m/, '<em>$&</em>');

/** "5:28<em>am</em>". */
export const convertSeconds = (seconds: number | string): string => markHalfOfDay(timeText(seconds));

/** The seconds of "5:28", with or without its mark. Any mark but "pm" counts as "am". */
export const convertTimer = (mark: string, time: string): number =>
  getSecondsFromTime(`${Number.parseInt(time, 10)}:${time.split(':')[1]}${mark === 'pm' ? 'pm' : 'am'}`);

/** Runs with each new minute, and when the app comes back. Returns how to end that. */
export function everyMinute(run: () => void): () => void {
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    clearTimeout(timer);
    timer = setTimeout(tick, 60_000 - (Date.now() % 60_000));
  };
  const tick = () => {
    wait();
    run();
  };
  wait();
  document.addEventListener('resume', tick);
  return () => {
    clearTimeout(timer);
    document.removeEventListener('resume', tick);
  };
}
