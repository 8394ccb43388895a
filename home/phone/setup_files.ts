import type { Devices } from '../devices/devices.ts';
import { writeXml } from '../xml.ts';

/** What the shell has stored of a device since its setup, by the file's address. It is made up, and on no disk. */
export function setupFile(devices: Devices, address: string): string | undefined {
  const device = devices.all.find(({ serial }) => address.endsWith(`/files/${serial} setup.xml`));
  return (
    device &&
    writeXml({ root: { device: { serialNumber: device.serial, brandName: device.values.brandName } } })
  );
}
