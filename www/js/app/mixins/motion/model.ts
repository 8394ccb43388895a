import { whole } from '../../../common/numbers.ts';
import { DaluDeviceModel } from '../../extensions/models/devicemodel.ts';

/** The time of the last motion while there has been none. Devices report it too. */
const NEVER = 1_418_908_500;

/** What a tile shows. The numbers are also those of the texts. */
export const appStates = { STILL: 0, MOTION: 1, BEGUN: 2 } as const;

/** The moment of a `statusTS`, if it is one. */
export function sensedAt(statusTS: unknown): Date | undefined {
  const seconds = Number(statusTS);
  const date = new Date(seconds * 1000);
  return seconds > 0 && seconds !== NEVER && !Number.isNaN(date.getTime()) ? date : undefined;
}

/** Something that senses motion: `binaryState` is 1 while it does. */
export class MotionModel extends DaluDeviceModel {
  override defaults(): Record<string, unknown> {
    return { binaryState: 0, appState: appStates.STILL, statusTS: NEVER, defaultFriendlyName: '' };
  }

  override validation = { binaryState: { required: true }, statusTS: { required: true } };

  override get getCommand(): string {
    return 'GetBinaryState';
  }

  get isSensing(): boolean {
    return whole(this.get('binaryState')) === 1;
  }
}
