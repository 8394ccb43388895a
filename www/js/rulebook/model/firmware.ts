import { whole } from '../../common/numbers.ts';
import { hostOf } from './device_ids.ts';

/** The shell's list of the home's firmware, for when the devices themselves can't be asked. */
export type FirmwareList = { udn?: string; devicefirmware?: string }[];

/** Whether a device can do something; the empty text when nobody knows. Only "false" is a refusal. */
export type GateAnswer = 'true' | 'false' | '';

/** "Dalu_WW_2.00.2776.DVT" is the build 2776. A version without one counts as new enough. */
export const hasBuild = (version: string | undefined, least: number): boolean =>
  !(whole(version?.split('.')[2]) < least);

export function answerFromList(list: FirmwareList, deviceId: string, least: number): GateAnswer {
  const entry = list.find(({ udn = '' }) => hostOf(udn) === hostOf(deviceId));
  return entry ? `${hasBuild(entry.devicefirmware, least)}` : '';
}
