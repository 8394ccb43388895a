import { omit, pick } from 'underscore';
import { isNewcomer, settle } from '../../../js/app/libs/groups.ts';
import type { DeviceRecord } from '../../../js/common/device_record.ts';

type Properties = DeviceRecord['properties'];

const alone = { groupID: '', groupName: '', groupIcon: '' };
const membership = Object.keys(alone);

/**
 * Bulbs that a person has dragged into a group. They stay there until the bridge has answered, whatever the shell
 * reports meanwhile; its reports only say where they return to when the bridge says no.
 */
export class Newcomers {
  private readonly reported = new WeakMap<DeviceRecord, Properties>();

  join(record: DeviceRecord, options: Properties): void {
    if (!isNewcomer(record)) this.reported.set(record, pick(record.properties, membership));
    settle(record);
    Object.assign(record.properties, alone, options);
  }

  /** What counts of the shell's news about a device. */
  filter(record: DeviceRecord, news: Partial<DeviceRecord>): Partial<DeviceRecord> {
    const { properties } = news;
    if (!properties || !isNewcomer(record)) return news;
    if (String(properties['groupID']) === String(record.properties['groupID'])) {
      settle(record);
      return news;
    }
    this.reported.set(record, pick(properties, membership));
    return {
      ...news,
      properties: { ...omit(properties, membership), groupID: record.properties['groupID'] },
    };
  }

  /** A member that leaves stands alone. One that never got in is where it was. */
  leave(record: DeviceRecord): void {
    Object.assign(record.properties, alone, isNewcomer(record) && this.reported.get(record));
    settle(record);
  }
}
