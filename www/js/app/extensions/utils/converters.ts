import type { Extension } from '../../imra/extensions.ts';

declare module '../../imra/sandbox.ts' {
  interface Util {
    converter: Converter;
    removeFromArray: typeof removeFromArray;
  }
}

/** Patterns of a sensor's status bits, written from the lowest bit on. */
const STATUS_PATTERNS = ['1', '01', '11', '1000', '0100', '1100', '10'];

export class Converter {
  /** To whole degrees of the unit: from Fahrenheit to "C", and from Celsius to any other. */
  temperature(unit: string, value: number | string): number {
    const degrees = Number(value);
    return Math.round(unit === 'C' ? ((degrees - 32) * 5) / 9 : (degrees * 9) / 5 + 32);
  }

  /** Nothing in the app needs it. */
  hextobinbase(number: string | number, target = 10, source = 10): string {
    return Number.parseInt(String(number), source).toString(target);
  }

  /** What a bit of a sensor's status stands for. Nothing in the app needs it. */
  bitToString(_status: unknown, bit: number, pattern: string | number): string | undefined {
    if (!STATUS_PATTERNS.includes(String(pattern))) return undefined;
    if (bit >= 8 && bit <= 11) return 'batteryLevel';
    return bit >= 12 && bit <= 15 ? 'signalStrength' : undefined;
  }
}

/** Takes the elements that pass the test out of the list, and returns them. */
export function removeFromArray<Item>(
  list: Item[] | undefined,
  test: (item: Item, index: number, list: Item[]) => unknown,
): Item[] {
  const removed: Item[] = [];
  for (let index = 0; index < (list?.length ?? 0); )
    if (test(list![index]!, index, list!)) removed.push(...list!.splice(index, 1));
    else index += 1;
  return removed;
}

export const converters: Extension = {
  name: 'converters',
  initialize({ core }) {
    Object.assign(core.util, { converter: new Converter(), removeFromArray });
  },
};
