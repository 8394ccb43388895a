import { whole } from '../../common/numbers.ts';
import { hoursAndMinutes } from '../../common/time.ts';
import type { TileBaseView } from '../extensions/views/tileBase.ts';

/** A tile whose device can turn itself off after a while. */
export interface CountDownTile extends TileBaseView {
  countDownInterval?: ReturnType<typeof setInterval> | undefined;
}

/** The app is done a little before the device is. */
const EARLY = 3;

/** Whole hours and minutes, and seconds only in the last minute: "1h 5m", "12m", "59s". */
function format(seconds: number): string {
  const [hours, minutes] = hoursAndMinutes(seconds);
  if (hours) return minutes ? `${hours}h ${minutes}m` : `${hours}h`;
  return minutes ? `${minutes}m` : `${seconds}s`;
}

/**
 * Shows the time until the device turns itself off, and goes on to do so every second. Tiles call it at their
 * start and when "ruleAutoOffTime" changes. The device itself tells when it is off.
 *
 * The label is reported like the time that it is made of, so that `undo` brings back no old one.
 */
export function updateCountDown(this: CountDownTile): void {
  const end = whole(this.model.get('ruleAutoOffTime'));
  const left = end - EARLY - Math.round(Date.now() / 1000);
  if (left > 0 && !this.sandbox.stopped) {
    this.model.report({ countDownLabel: `${this.i18n('app:labels.autoOff')} ${format(left)}` });
    this.countDownInterval ??= setInterval(() => updateCountDown.call(this), 1000);
  } else if (this.countDownInterval) {
    clearInterval(this.countDownInterval);
    this.countDownInterval = undefined;
    this.model.report({ countDownLabel: '' });
  }
}
