import { whole } from '../../../common/numbers.ts';
import { getSecondsFromTime } from '../pickerArrays.ts';

/**
 * The seconds of "5:28", with or without its mark. Any mark but "pm" counts as "am".
 * Nothing in the app needs it.
 */
export const convertTimer = (mark: string, time: string): number =>
  getSecondsFromTime(`${whole(time)}:${time.split(':')[1]}${mark === 'pm' ? 'pm' : 'am'}`);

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
