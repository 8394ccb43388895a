/**
 * What the tile shows. That is mostly the appliance's mode, but fresh coffee is told of until somebody has seen it,
 * whatever has been done to the appliance since, and the hot water of a cleaning isn't called coffee.
 *
 * All times are local seconds.
 */

export const modes = {
  noWater: 0,
  noCarafe: 1,
  /** Also what shows after a brew or a cleaning: both leave the tank empty. */
  refill: 2,
  ready: 3,
  brewing: 4,
  brewed: 5,
  cleaning: 6,
  cleaned: 7,
  carafeTaken: 8,
  /** The tile's own: the appliance's rules have yet to be read. */
  syncing: 9,
} as const;

const { noWater, noCarafe, refill, ready, brewing, brewed, cleaning, cleaned, syncing } = modes;

const STAYS_FRESH = 7200;
/** A brew that ends this near to a cleaning was its rinse. */
const RINSE = 1980;
const DONE_CLEANING = 60;

/** Seconds since 1970 by the local clock, which is how the appliance counts. */
export const localSeconds = (date: Date): number =>
  Math.round(date.getTime() / 1000) - date.getTimezoneOffset() * 60;

/** What the appliance says of itself. */
export interface Brewer {
  readonly mode: number;
  /** Minutes of a cleaning. */
  readonly timeRemaining: number;
  readonly brewed: number;
  readonly lastCleaned: number;
}

export interface Display {
  /** The mode that shows. */
  readonly modeClone: number;
  /** Until the first read of the rules has ended, the display only follows the mode. */
  readonly lock: boolean;
  /** The brew that has been seen, and dismissed: its `brewed`. */
  readonly tapped: number;
  /** The brew was started on this tile. */
  readonly flag: boolean;
  /** When "Done cleaning" ends; 0 while it has no end. */
  readonly cleanCounter: number;
  /** When the tile saw its own brew end. The appliance's clock may differ from the phone's. */
  readonly brewedTime: number;
}

export type Move = (display: Display, brewer: Brewer, now: number) => Display;

export const atStart: Display = {
  modeClone: syncing,
  lock: true,
  tapped: 0,
  flag: false,
  cleanCounter: 0,
  brewedTime: 0,
};

const show = (display: Display, modeClone: number): Display => ({ ...display, modeClone });
const isFresh = (brewer: Brewer, now: number): boolean => now < brewer.brewed + STAYS_FRESH;
const afterBrewed = ({ mode }: Brewer): number => (mode === brewed ? refill : mode);

const changeState: Move = (display, { mode, timeRemaining }, now) => {
  if (display.lock) return display;
  switch (display.modeClone) {
    case refill:
      return mode === brewed ? display : show(display, mode);
    case brewed:
      return { ...display, tapped: 0, flag: false, modeClone: mode === brewing ? brewing : brewed };
    case cleaning:
      if (timeRemaining > 0 && mode !== brewed) return display;
      return { ...display, modeClone: cleaned, cleanCounter: now + DONE_CLEANING };
    case cleaned:
      if (now < display.cleanCounter) return display;
      return { ...display, modeClone: mode === cleaned || mode === brewed ? refill : mode, cleanCounter: 0 };
    default:
      return show(display, mode);
  }
};

/** What happened while the tile wasn't looking. */
const specialCases: Move = (display, brewer, now) => {
  const { mode } = brewer;
  const isAmong = (value: number, ...values: number[]) => values.includes(value);
  if (brewer.timeRemaining > 0 && mode !== cleaning) return show(display, cleaning);
  const wasRinse = mode === brewed && Math.abs(brewer.lastCleaned - brewer.brewed) <= RINSE;
  if (wasRinse && !isAmong(display.modeClone, cleaned, brewed, brewing)) return show(display, refill);
  if (display.tapped === brewer.brewed) return mode === brewed ? show(display, refill) : display;
  const isIdle = isAmong(mode, noWater, noCarafe, refill, ready, brewed);
  return isIdle && isFresh(brewer, now) ? show(display, brewed) : display;
};

const checkBrewedMode: Move = (display, brewer, now) =>
  display.modeClone === brewed && !isFresh(brewer, now) ? show(display, afterBrewed(brewer)) : display;

/** The appliance has a new mode. */
export const afterMode: Move = (display, brewer, now) => {
  const isOwnEnd = display.flag && display.modeClone === brewing && brewer.mode === brewed;
  return changeState({ ...display, modeClone: brewer.mode, brewedTime: isOwnEnd ? now : 0 }, brewer, now);
};

/** The appliance tells of another brew. All of it may have happened while nobody listened, and the mode is as it was. */
export const afterBrew: Move = (display, brewer, now) =>
  !display.lock && display.modeClone === refill ? specialCases(display, brewer, now) : display;

/** A read of the rules has ended, well or not. */
export const afterRead: Move = (display, brewer, now) =>
  [specialCases, changeState, checkBrewedMode].reduce((moved, move) => move(moved, brewer, now), {
    ...display,
    lock: false,
  } as Display);

/** "Brewed" and "Done cleaning" end by themselves. */
export const isTimed = ({ lock, modeClone, cleanCounter }: Display): boolean =>
  !lock && (modeClone === brewed || (modeClone === cleaned && cleanCounter > 0));

export const afterSecond: Move = (display, brewer, now) => {
  if (!isTimed(display)) return display;
  return (display.modeClone === brewed ? checkBrewedMode : changeState)(display, brewer, now);
};

export const dismiss: Move = (display, brewer) => ({
  ...show(display, afterBrewed(brewer)),
  tapped: brewer.brewed,
});
