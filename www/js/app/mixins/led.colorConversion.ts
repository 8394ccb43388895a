/** A bulb's colour and white, as the widget app shows and picks them. */
import { convertColorToRGB, Hex2RGB, RGBCalculationforColorBulbs } from '../../common/colours.ts';

export { convertTemperatureToRGB } from '../../common/colours.ts';

/** What a bulb shows that has told no colour, or no white. */
const DEFAULT_RGB_VALUE = '#ffffff';
const DEFAULT_KELVIN = 3500;

/** "#ff0000" as the bulb's "46000:18000". */
export const HexToColor = (colour: string): string =>
  RGBCalculationforColorBulbs(Hex2RGB(colour || DEFAULT_RGB_VALUE)!) as string;

export const convertColorToHex = (x: number | string = 0, y: number | string = 0): string =>
  convertColorToRGB(x, y) || DEFAULT_RGB_VALUE;

export const toMired = (kelvin: number): number => Math.round(1_000_000 / kelvin);

/** On the wheel's steps of 50 K. */
export const toKelvin = (mired: number): number =>
  mired > 0 ? Math.round(1_000_000 / mired / 50) * 50 : DEFAULT_KELVIN;
