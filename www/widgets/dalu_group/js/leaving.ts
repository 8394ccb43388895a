import type { Sandbox } from '../../../js/app/imra/sandbox.ts';
import { refreshDevices } from '../../../js/app/libs/smartDevicePlugin.ts';
import type { DeviceRecord } from '../../../js/common/device_record.ts';
import { pause } from '../../../js/common/pause.ts';

/** Milliseconds that records may take by themselves, and again when the shell has been asked for them. */
const TIME_TO_COME = 3_000;

/** Bulbs that are to leave a group, as the shell's records tell of them. A bridge's "true" may belong to another call. */
export class Leaving {
  /** Resolves when they have left or, if the group `isOver`, when nobody is in it any more. */
  private readonly done: Promise<void>;
  /** Whether each is still in the group. Undefined until a record has said so. */
  private readonly isInside: Map<string, boolean | undefined>;

  constructor(deviceList: Sandbox, groupID: string, udns: string[], isOver: boolean) {
    this.isInside = new Map(udns.map(udn => [udn, undefined]));
    this.done = new Promise(resolve => {
      const heed = ({ information, properties }: Partial<DeviceRecord>) => {
        if (!properties || !information || !(isOver || udns.includes(information.udn))) return;
        this.isInside.set(information.udn, String(properties['groupID']) === groupID);
        if ([...this.isInside.values()].some(isInside => isInside !== false)) return;
        deviceList.off('deviceUpdated', heed);
        resolve();
      };
      deviceList.on('deviceUpdated', heed);
    });
  }

  /** The bridge has agreed. Rejects when a record still names the group, also after the shell was asked for one. */
  async confirm(): Promise<void> {
    if (await this.isDoneSoon()) return;
    refreshDevices();
    if (!(await this.isDoneSoon()) && [...this.isInside.values()].includes(true))
      throw new Error('The bridge has kept the group as it was.');
  }

  private isDoneSoon(): Promise<boolean> {
    return Promise.race([this.done.then(() => true), pause(TIME_TO_COME).then(() => false)]);
  }
}
