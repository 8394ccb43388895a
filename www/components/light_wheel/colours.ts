/** The arithmetic of the two wheels for a bulb's light. */
import { whiteAt } from '../../js/common/colours.ts';
import { clamp } from '../../js/common/numbers.ts';

export const rgb2hex = (channels: number[]): string =>
  `#${channels.map(channel => Math.round(channel).toString(16).padStart(2, '0')).join('')}`;

/** At full brightness. Hue in degrees, saturation in percent. */
export function colourOf(hue: number, saturation: number): string {
  const channel = (shift: number) => {
    const sector = (shift + hue / 60) % 6;
    return 255 * (1 - (saturation / 100) * clamp(Math.min(sector, 4 - sector), 0, 1));
  };
  return rgb2hex([5, 3, 1].map(channel));
}

/** What isn't "#" and six digits counts as white. */
export function hueAndSaturation(colour: string): { hue: number; saturation: number } {
  const digits = /^#([\da-f]{2})([\da-f]{2})([\da-f]{2})$/i.exec(colour)?.slice(1) ?? [];
  const [red = 0, green = 0, blue = 0] = digits.map(pair => Number.parseInt(pair, 16));
  const max = Math.max(red, green, blue);
  const range = max - Math.min(red, green, blue);
  if (!range) return { hue: 0, saturation: 0 };
  let sector = 4 + (red - green) / range;
  if (max === red) sector = 6 + (green - blue) / range;
  else if (max === green) sector = 2 + (blue - red) / range;
  return { hue: (sector * 60) % 360, saturation: (100 * range) / max };
}

const WARMEST = 2700;
const NEUTRAL = 4000;
const COOLEST = 6500;

export const temperatureNormalize = (kelvin: number): number => Math.floor(kelvin / 50) * 50;

/** Angles are half turns from straight up, -1 to 1. The lower half of the ring mirrors the upper. */
export function angleToTemperature(angle: number): number {
  const upper = Math.abs(angle) <= 0.5 ? angle : Math.sign(angle) - angle;
  // Or the end itself could hardly be hit.
  if (upper > 0.494) return COOLEST;
  return temperatureNormalize(NEUTRAL + 2 * upper * (upper < 0 ? NEUTRAL - WARMEST : COOLEST - NEUTRAL));
}

/** Nothing for a temperature that isn't on the ring. */
export function getAngle(kelvin: number): number | undefined {
  if (!(kelvin >= WARMEST && kelvin <= COOLEST)) return undefined;
  return (kelvin - NEUTRAL) / 2 / (kelvin < NEUTRAL ? NEUTRAL - WARMEST : COOLEST - NEUTRAL);
}

/** How a white of so many kelvin is drawn. */
export const unpackTemperature = (kelvin: number): string => rgb2hex(whiteAt(kelvin));
