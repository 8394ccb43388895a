import type { DeviceRecord } from '../../../common/device_record.ts';

/** Devices to show in the place of the shell's. A build for phones has none. */
export const demoDevices: readonly (DeviceRecord & { type: string })[] = [];
