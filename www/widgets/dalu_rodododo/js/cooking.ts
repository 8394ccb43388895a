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

/** What a person has changed of a timer. All else of it follows the cooker. */
export type Edits = Partial<Timer>;

/** What the timer's screen shows, given the cooker's own timer. */
export function edited({ mode, time }: Timer, edits: Edits): Timer {
  if (time > 0) return { mode: mode >= WARM ? mode : HIGH, time, ...edits };
  const heat = edits.mode ?? LOW;
  return { mode: heat, time: edits.time ?? usualTime(heat) };
}

/** A usual time follows the heat setting, and any other stays. */
export function withMode(cooker: Timer, edits: Edits, mode: number): Edits {
  const { time } = edited(cooker, edits);
  const isUsual = time === usualTime(LOW) || time === usualTime(HIGH);
  const isProposed = !cooker.time && !edits.time;
  return { ...edits, mode, ...(isUsual && !isProposed && { time: usualTime(mode) }) };
}

/** A timer that has ended, or that keeps the meal warm by now, isn't the one that somebody began to change. */
export const stageOf = ({ mode, time }: Timer): 'idle' | 'cooking' | 'warming' =>
  time > 0 ? (mode === WARM ? 'warming' : 'cooking') : 'idle';

/** When the meal is ready, or was. Both moments are seconds since 1970. */
export const readyAt = ({ mode, time }: Timer, now: number): number =>
  now + (mode === WARM ? time - KEEPS_WARM : time) * 60;
