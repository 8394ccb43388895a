/**
 * A bulb takes its colour as two whole numbers, joined by ":": the CIE 1931 coordinates x and y, scaled.
 * Screens show it as red, green and blue.
 */
const SCALE = 65536;

const CHANNEL_MAX = 255;

/** The screen colour at some temperatures. Between them each channel changes evenly. */
const whites: Record<'red' | 'green' | 'blue', [kelvin: number, channel: number][]> = {
  red: [
    [4050, 255],
    [4600, 231],
    [5000, 199],
    [6250, 117],
  ],
  green: [
    [2900, 181],
    [3600, 255],
    [4550, 255],
    [5000, 234.5],
    [5050, 230],
    [6200, 142],
  ],
  blue: [
    [2850, 0],
    [2900, 2],
    [2950, 11],
    [3550, 142],
    [3600, 142],
    [3750, 229],
    [3800, 229],
    [3850, 235],
    [3900, 240],
    [3950, 245],
    [4000, 255],
  ],
};

function channelAt(points: readonly [number, number][], kelvin: number): number {
  const after = points.findIndex(([point]) => point >= kelvin);
  if (after <= 0) return points.at(after)![1];
  const [[from, start], [to, end]] = points.slice(after - 1, after + 1) as [
    [number, number],
    [number, number],
  ];
  return Math.round(start + ((kelvin - from) / (to - from)) * (end - start));
}

export const whiteAt = (kelvin: number): number[] =>
  [whites.red, whites.green, whites.blue].map(points => channelAt(points, kelvin));

export const convertTemperatureToRGB = (kelvin: number): string => `rgb(${whiteAt(kelvin)})`;

/** The bulb's coordinates of a colour given as "red,green,blue", or false for none. Black counts as white. */
export function RGBCalculationforColorBulbs(colour: string): string | false {
  if (!colour) return false;
  const [r = 0, g = 0, b = 0] = colour.split(',').map(Number);
  if (r + g + b === 0) return RGBCalculationforColorBulbs('255,255,255');
  const x = 0.58415 * r + 0.22065 * g + 0.11663 * b;
  const y = 0.22858 * r + 0.74365 * g + 0.02777 * b;
  const z = 0.0195 * r + 0.1068 * g + 0.5835 * b;
  return [x, y].map(part => Math.round((SCALE * part) / (x + y + z))).join(':');
}

/** The screen colour of a bulb's coordinates at full brightness, or false for none. */
export function convertColorToRGB(x: number | string, y: number | string): string | false {
  const [cx, cy] = [x, y].map(part => Math.round(Number(part)) / SCALE) as [number, number];
  if (!cx || !cy) return false;
  const [X, Z] = [cx / cy, (1 - cx - cy) / cy];
  const light = [
    1.92745 * X - 0.520123 - 0.360505 * Z,
    -0.594107 * X + 1.514293 + 0.046682 * Z,
    0.044328 * X - 0.259784 + 1.7173 * Z,
  ];
  const brightest = Math.max(...light);
  const channels = light.map(part => Math.round((Math.round((part / brightest) * 100) / 100) * CHANNEL_MAX));
  return `#${channels.map(channel => byte2Hex(Math.min(Math.abs(channel), CHANNEL_MAX))).join('')}`;
}

export const byte2Hex = (byte: number): string => (byte & 0xff).toString(16).toUpperCase().padStart(2, '0');

/** "#ff9aec" as "255,154,236"; nothing for no colour. */
export function Hex2RGB(colour?: string): string | undefined {
  if (!colour) return undefined;
  const value = Number.parseInt(colour.replace('#', ''), 16);
  return [value >> 16, value >> 8, value].map(part => part & 0xff).join();
}
