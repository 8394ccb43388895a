/**
 * The shell's first answer about the devices.
 *
 * A page that is going to show them asks while the app is still loading. What the shell reports by itself until
 * the list is there is kept for it.
 */
import type { DeviceRecord } from '../../../common/device_record.ts';
import { answerShell } from '../../../common/shell.ts';
import { getDevices } from '../smartDevicePlugin.ts';

const callbacks = [
  'onDeviceAdded',
  'onDeviceUpdated',
  'onDeviceRemoved',
  'onGroupUpdated',
  'onGroupRemoved',
  'onReset',
];

type Callback = (...args: unknown[]) => void;

let asked: Promise<DeviceRecord[] | string> | undefined;
const missed: [callback: string, args: unknown[]][] = [];

export function askForDevices(): void {
  const keep =
    (name: string): Callback =>
    (...args) =>
      missed.push([name, args]);
  answerShell('smartDevicePlugin', Object.fromEntries(callbacks.map(name => [name, keep(name)])));
  asked = getDevices();
  // Whoever takes the answer hears of a failure. Until then it is nobody's.
  asked.catch(() => {});
}

/** The answer. Whoever takes it hears the shell by now, and calls `catchUp` when the devices are listed. */
export async function firstDevices(): Promise<DeviceRecord[]> {
  const records = await (asked ?? getDevices());
  asked = undefined;
  return typeof records === 'string' ? JSON.parse(records) : records;
}

/** Reports that the answer has overtaken do no harm: the last one of each device is as new as the answer. */
export function catchUp(): void {
  const holder = window.smartDevicePlugin as Record<string, Callback>;
  for (const [name, args] of missed.splice(0)) holder[name]!(...args);
}
