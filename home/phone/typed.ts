import type { DeviceRecord, Values } from '../devices/device.ts';

const typed = (text: string): unknown => {
  if (text === 'true' || text === 'false') return text === 'true';
  return String(Number(text)) === text ? Number(text) : text;
};

/** Names stay texts, whatever a person has called a device. */
const withTypes = (values: Values): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [name, /name$/i.test(name) ? value : typed(value)]),
  );

/** Numbers and flags as such. */
export function typedRecord({ information, ...parts }: Partial<DeviceRecord>): object {
  const others = Object.entries(parts).map(([part, values]) => [part, withTypes(values)]);
  return { information, ...Object.fromEntries(others) };
}
