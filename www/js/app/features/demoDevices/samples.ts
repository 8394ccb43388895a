import type { DeviceRecord } from '../../../common/device_record.ts';
import { demoDevices } from './noop.ts';

declare global {
  interface Window {
    /** The list shows samples, of which the shell knows nothing. */
    hasDemoDevices?: boolean;
  }
}

/** The demo devices, the first of them as often as its `deviceCount` says. */
export function sampleRecords(): DeviceRecord[] {
  const [first] = demoDevices;
  if (!first) return [];
  const copies = Array.from({ length: Number(first.information['deviceCount'] ?? 1) - 1 }, (_, at) => ({
    ...first,
    information: { ...first.information, udn: String(at + 1) },
  }));
  return [...demoDevices, ...copies].map(record => structuredClone(record));
}
