/** Heat settings and timers. Times are in minutes. */

export const OFF = 0;
export const WARM = 50;
export const LOW = 51;
export const HIGH = 52;
/** The cooker has a second number for Warm. */
export const WARM_TOO = 54;

/** As the power button steps through them. */
export const modeArray = [OFF, HIGH, LOW, WARM];

export const heatOf = (mode: number): number => (mode === WARM_TOO ? WARM : mode);

export const LONGEST = 1425;
/** How long the cooker keeps a finished meal warm. */
const KEEPS_WARM = 360;

export interface Timer {
  mode: number;
  time: number;
}

/** A mode that isn't among them steps as Off does. */
export const nextMode = (mode: number): number =>
  modeArray[(Math.max(modeArray.indexOf(mode), 0) + 1) % modeArray.length]!;

export const usualTime = (mode: number): number => (mode === LOW ? 600 : 360);

/** What the timer's screen opens with. */
export function proposal({ mode, time }: Timer): Timer {
  if (!(time > 0)) return { mode: LOW, time: usualTime(LOW) };
  return { mode: mode >= WARM ? mode : HIGH, time };
}

/** A usual time follows the heat setting, and any other stays. */
export const withMode = ({ time }: Timer, mode: number): Timer => ({
  mode,
  time: time === usualTime(LOW) || time === usualTime(HIGH) ? usualTime(mode) : time,
});

/** When the meal is ready, or was. Both moments are seconds since 1970. */
export const readyAt = ({ mode, time }: Timer, now: number): number =>
  now + (mode === WARM ? time - KEEPS_WARM : time) * 60;
