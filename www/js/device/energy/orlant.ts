/** The energy switch whose settings are open. */

import { ask, exec, hasShell, inTime } from '../../common/bridge.ts';
import { plugins } from '../../common/constants/services.ts';
import type { DeviceRecord, Values } from '../../common/device_record.ts';
import { isTrue } from '../../common/flags.ts';
import { whole } from '../../common/numbers.ts';
import { answerShell, readReport } from '../../common/shell.ts';
import { session } from '../../common/storage.ts';

export type Readings = Record<
  'binaryState' | 'powerNow' | 'powerThreshold' | 'energyPerUnitCost' | 'currency',
  string
>;

const udn = () => session.DEVICE_EDIT_DALU_UDN.get();
const information = () => session.DEVICE_EDIT_DALU_RECORD.get()?.information ?? { udn: udn() };

/** These actions reach the switch on the home network only. */
export const askAtHome = <Answer>(action: string, ...args: string[]): Promise<Answer> =>
  ask(plugins.DEVICE, action, [udn(), ...args]);

/** Works away from home too, where the shell goes through the cloud. */
export async function readSwitch(): Promise<Readings> {
  const readings = await ask<Readings>(plugins.SMART_DEVICE_PLUGIN, 'getDevice', [information()]);
  if (Number.isNaN(whole(readings?.powerThreshold))) throw new Error('The switch has told nothing.');
  session.DEVICE_EDIT_DALU_POWER_NOW.set(readings.powerNow);
  return readings;
}

/** One at a time. The shell answers through the window: with a word of success, or only with the new record. */
async function change(action: string, part: 'attributes' | 'properties', values: Values): Promise<void> {
  if (!hasShell()) return;
  const answer = new Promise<void>((resolve, reject) => {
    answerShell('smartDevicePlugin', {
      onDeviceChanged(key: string, given: Values | string) {
        if (key !== udn()) return;
        if (isTrue(readReport(given)['success'])) resolve();
        else reject(new Error(`${action} was refused`));
      },
      onDeviceUpdated(given: Partial<DeviceRecord> | string) {
        const record = readReport(given);
        const isTold = ([name, value]: [string, unknown]) => String(record[part]?.[name]) === String(value);
        if (record.information?.udn === udn() && Object.entries(values).every(isTold)) resolve();
      },
    });
  });
  exec(null, null, plugins.SMART_DEVICE_PLUGIN, action, [information(), values]);
  await inTime(action, answer);
}

export const saveSettings = (values: Values) => change('setDeviceState', 'attributes', values);

export const saveName = (friendlyName: string) =>
  change('setDeviceProperties', 'properties', { friendlyName });
