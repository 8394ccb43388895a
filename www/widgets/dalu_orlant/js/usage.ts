/** What the switch's counters mean to a person: times, averages and money. */

import { decodeCost, formatPowerValue, powerStates } from '../../../js/common/energy.ts';
import { whole } from '../../../js/common/numbers.ts';
import { DAY, HOUR } from '../../../js/common/time.ts';

/** As the switch tells them. */
export type Readings = Record<string, unknown>;

/** The places of the units in the texts' `timeUnit`. */
export const timeUnit = { SECONDS: 0, MINUTES: 1, HOURS: 2, DAY: 3, DAYS: 4 } as const;

/** Numbers with their units, the largest first. */
export type Duration = [amount: number | string, unit: number][];

/** The switch remembers no more. */
const FORTNIGHT = 14 * DAY;
const MONTH = 730 * HOUR;
/** Before these times an average says too little. */
const ENOUGH_FOR_POWER = 10 * HOUR;
const ENOUGH_FOR_DAYS = 12 * HOUR;
const WATT_HOURS_PER_UNIT = 0.00001667;

const { floor } = Math;
const withRest = (first: Duration[number], rest: Duration[number]): Duration =>
  rest[0] ? [first, rest] : [first];

export const daysUnit = (days: number): number => (days === 1 ? timeUnit.DAY : timeUnit.DAYS);

/** Hours and minutes. */
export function formatTimeValue(seconds: number): Duration {
  if (!(seconds >= 60)) return [['< 1', timeUnit.MINUTES]];
  const minutes: Duration[number] = [floor((seconds % HOUR) / 60), timeUnit.MINUTES];
  return seconds < HOUR ? [minutes] : withRest([floor(seconds / HOUR), timeUnit.HOURS], minutes);
}

/** From seconds to days. */
export function timeOnFor(seconds: number): Duration {
  if (seconds < 60) return [[seconds, timeUnit.SECONDS]];
  if (!(seconds >= DAY)) return formatTimeValue(seconds);
  const days = floor(seconds / DAY);
  return withRest([days, daysUnit(days)], [days < 10 ? floor((seconds % DAY) / HOUR) : 0, timeUnit.HOURS]);
}

/** The seconds that the counters of the past two weeks have run. */
const countedTime = ({ hrsConnected }: Readings): number => Math.min(whole(hrsConnected), FORTNIGHT);

export function estimatedAvgDay(readings: Readings): Duration {
  const counted = countedTime(readings);
  const { tttOn, past14TotalTime } = readings;
  return formatTimeValue(counted < ENOUGH_FOR_DAYS ? whole(tttOn) : (DAY * whole(past14TotalTime)) / counted);
}

const watts = (milliwatts: number): string | undefined =>
  Number.isFinite(milliwatts) ? formatPowerValue(milliwatts) : undefined;

/** In watts; nothing when there is none to tell. */
export const powerNow = ({ binaryState, powerNow }: Readings): string | undefined =>
  whole(binaryState) === powerStates.OFF ? undefined : watts(whole(powerNow));

/** While the appliance was on. */
export function averagePower(readings: Readings): string | undefined {
  if (!(countedTime(readings) >= ENOUGH_FOR_POWER)) return undefined;
  const wattHours = whole(readings['past14DaysKwh']) / 60_000;
  return watts((wattHours / (whole(readings['past14TotalTime']) / HOUR)) * 1000);
}

/** These are estimates: the larger the amount, the rounder. */
export function formatCostValue(amount: number): string {
  const step = amount < 1 ? 1 : amount < 10 ? 5 : amount < 25 ? 25 : 100;
  const hundredths = (step * floor((100 / step) * amount)) % 100;
  return hundredths ? `${floor(amount)}.${String(hundredths).padStart(2, '0')}` : String(floor(amount));
}

function costOf(wattHours: number, { energyPerUnitCost }: Readings, least: string): string {
  const amount = (wattHours * decodeCost(energyPerUnitCost)) / 1000;
  return amount >= 0.01 ? formatCostValue(amount) : least;
}

/** A switch that is new can only suppose that the appliance goes on as it does now. */
export function estimatedMonthlyCost(readings: Readings): string {
  const counted = countedTime(readings);
  const wattHours =
    counted < ENOUGH_FOR_DAYS
      ? 0.001 * whole(readings['powerNow']) * (MONTH / HOUR)
      : (whole(readings['past14DaysKwh']) / counted) * MONTH * WATT_HOURS_PER_UNIT;
  return costOf(counted ? wattHours : 0, readings, '0.00');
}

export const todayCost = (readings: Readings): string =>
  costOf(whole(readings['todayTotalKwh']) * WATT_HOURS_PER_UNIT, readings, '0.01');
