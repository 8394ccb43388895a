/** Bulbs count white in mired. */
export const convertColorToTemperature = (mired: number): number =>
  Math.round(Math.trunc(1_000_000 / mired) / 50) * 50;

export const convertTemperatureToColorVal = (kelvin: number): string => (1_000_000 / kelvin).toFixed(13);
