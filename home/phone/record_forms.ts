/** Records as other shells tell them. */
import type { DeviceRecord, Values } from '../devices/device.ts';
import type { PhoneSettings } from './settings.ts';

const typed = (text: string): unknown => {
  if (text === 'true' || text === 'false') return text === 'true';
  // Only a number that prints back as the same text is converted: "21" becomes 21, while "007",
  // "1.0" and the empty text stay texts.
  return String(Number(text)) === text ? Number(text) : text;
};

/** Names stay texts, whatever a person has called a device. */
const withTypes = (values: Values): object =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [name, /name$/i.test(name) ? value : typed(value)]),
  );

function withStateAsProperty(record: Partial<DeviceRecord>): Partial<DeviceRecord> {
  const { properties, attributes } = record;
  // The text "0" is truthy, so a device that is off has its state moved too; only a missing or
  // empty state is passed over.
  if (!attributes?.binaryState) return record;
  return {
    ...record,
    properties: { ...properties, state: attributes.binaryState },
    attributes: { ...attributes, binaryState: '' },
  };
}

export function inForm(record: Partial<DeviceRecord>, settings: PhoneSettings): object {
  // The state moves before the values get their types, so with both settings on a binaryState of
  // "1" ends as the number 1 in properties.
  const told = settings.stateAsProperty ? withStateAsProperty(record) : record;
  if (!settings.typedValues) return told;
  const { information, ...parts } = told;
  const others = Object.entries(parts).map(([part, values]) => [part, withTypes(values)]);
  return { information, ...Object.fromEntries(others) };
}
