/** An update excuses a device's silence. One that never came back from it would be excused for ever. */

import { codes } from '../../../js/common/constants/firmware.ts';
import type { DeviceRecord } from '../../../js/common/device_record.ts';
import { isUnderWay, type Records } from './records.ts';
import { deviceOf, type Tiles } from './tiles.ts';

/** Milliseconds for a device of which nothing is known: another phone's update may just be restarting it. */
const RESTART_TIME = 60_000;

function pleadsUpdate(listed: DeviceRecord): boolean {
  const { place, fwStatus } = deviceOf(listed);
  return !place.wasDiscovered && fwStatus !== undefined && fwStatus !== codes.UPGRADED;
}

export class Absences {
  /** By UDN. Each widget is told once, so that a banner that was closed stays closed. */
  private known = new Map<string, { since: number; told?: unknown }>();

  constructor(private readonly tiles: Tiles) {}

  review(records: Records, now: number): void {
    const before = this.known;
    this.known = new Map();
    for (const { information } of this.tiles.devices.filter(pleadsUpdate)) {
      const { udn } = information;
      const record = records.find(other => other.udn === udn);
      if (record && isUnderWay(record)) continue;
      const absence = before.get(udn) ?? { since: now };
      this.known.set(udn, absence);
      const widget = this.tiles.ownSandbox(udn);
      if (absence.told === widget || (!record && now - absence.since < RESTART_TIME)) continue;
      absence.told = widget;
      widget?.emit('firmwareUpdateStatus', 'clear', '');
    }
  }
}
