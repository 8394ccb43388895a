import { asCode } from '../common/bulbs.ts';
import { type BulbKind, bulbKinds, ledModelcode } from '../common/constants/bridge_devices.ts';

const kinds = new Map<string, BulbKind>([
  [asCode(ledModelcode.OSRAMFLEXPROD), bulbKinds.COLOR_TEMPERATURE_BULBS],
  [asCode(ledModelcode.OSRAMFLEXPILOT), bulbKinds.COLOR_TEMPERATURE_BULBS],
  [asCode(ledModelcode.OSRAMCTBPROD), bulbKinds.COLOR_BULBS],
  [asCode(ledModelcode.OSRAMCTBPILOT), bulbKinds.COLOR_BULBS],
  [asCode(ledModelcode.OSRAMTTBPROD), bulbKinds.TEMPERATURE_BULBS],
  [asCode(ledModelcode.OSRAMTTBPILOT), bulbKinds.TEMPERATURE_BULBS],
]);

export const ledBulbType = (modelCode: string): BulbKind =>
  kinds.get(asCode(modelCode)) ?? bulbKinds.REGULAR_DIMMABLE_BULBS;

export const isColoredBulb = (kind: string): boolean => kind === bulbKinds.COLOR_BULBS;

export const isTemperatureBulb = (kind: string): boolean => kind === bulbKinds.TEMPERATURE_BULBS;

export const isColoredandTemperaturedBulb = (kind: string): boolean =>
  kind === bulbKinds.COLOR_TEMPERATURE_BULBS;

/** The default pictures of bulbs are named after their makers and model codes. */
const picture = (...names: string[]): string =>
  `img/bulbs/bulb_${names.map(name => name.replaceAll(' ', '_').toLowerCase()).join('_')}.png`;

export const replaceSpaceinModelCode = (modelCode: string): string => picture(modelCode);

export const replaceSpaceinModelCodeandManufacturer = (manufacturer: string, modelCode: string): string =>
  picture(manufacturer, modelCode);

/** What a bulb can do and how it does travel as two lists with commas, which correspond by position. */
export function mappingCapabilityIDwithValue(ids: string, values: string): Record<string, string> | false {
  if (!ids || !values) return false;
  const list = values.split(',');
  return Object.fromEntries(ids.split(',').map((id, at) => [id, list[at] ?? '']));
}

/** The list of values with that of one capability changed. */
export function mappingCapabilityIDwithCurrentValue(
  ids: string,
  values: string,
  changedId: string,
  value: string,
): string {
  const list = ids.split(',');
  return values
    .split(',')
    .map((before, at) => (list[at] === changedId ? value : before))
    .join();
}
