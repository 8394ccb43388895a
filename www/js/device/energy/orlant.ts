/** The energy switch whose settings are open. */

import { readShellAnswer } from '../../app/extensions/models/answers.ts';
import { ask, exec, hasShell, inTime } from '../../common/bridge.ts';
import { plugins } from '../../common/constants/services.ts';
import type { DeviceRecord, Values } from '../../common/device_record.ts';
import { isTrue } from '../../common/flags.ts';
import { whole } from '../../common/numbers.ts';
import { pause } from '../../common/pause.ts';
import { answerShell, readReport } from '../../common/shell.ts';
import { session } from '../../common/storage.ts';

export type Readings = Record<
  'binaryState' | 'powerNow' | 'powerThreshold' | 'energyPerUnitCost' | 'currency',
  string
>;

const udn = () => session.DEVICE_EDIT_DALU_UDN.get();
const information = () => session.DEVICE_EDIT_DALU_RECORD.get()?.information ?? { udn: udn() };

/** These actions reach the switch on the home network only. */
export const askAtHome = <Answer>(action: string, args: string[] = [], patience?: number): Promise<Answer> =>
  ask(plugins.DEVICE, action, [udn(), ...args], patience);

/** Works away from home too, where the shell goes through the cloud. */
export async function readSwitch(): Promise<Readings> {
  const answer = await ask<Values | undefined>(plugins.SMART_DEVICE_PLUGIN, 'getDevice', [information()]);
  const readings = readShellAnswer(answer ?? {}) as Readings;
  if (Number.isNaN(whole(readings.powerThreshold))) throw new Error('The switch has told nothing.');
  session.DEVICE_EDIT_DALU_POWER_NOW.set(readings.powerNow);
  return readings;
}

/** Milliseconds from an answer to the record that should follow. */
const RECORD_PATIENCE = 3_000;

/**
 * One at a time. A word of the shell may be the late answer to an earlier change, so the switch itself has to say that
 * it has the values: in its new record, which can also be the only answer, or when it is asked.
 */
async function change(
  action: string,
  part: 'attributes' | 'properties',
  values: Values,
  askSwitch: () => unknown,
): Promise<void> {
  if (!hasShell()) return;
  const told: Values = {};
  const has = ([name, value]: [string, unknown]) => String(told[name]) === String(value);
  const isTaken = () => Object.entries(values).every(has);
  const answered = new Promise<boolean>(resolve => {
    answerShell('smartDevicePlugin', {
      onDeviceChanged(key: string, given: Values | string) {
        if (key === udn()) resolve(isTrue(readReport(given)['success']));
      },
    });
  });
  const recorded = new Promise<void>(resolve => {
    answerShell('smartDevicePlugin', {
      onDeviceUpdated(given: Partial<DeviceRecord> | string) {
        const record = readReport(given);
        if (record.information?.udn !== udn()) return;
        Object.assign(told, record[part]);
        if (isTaken()) resolve();
      },
    });
  });
  const record = () => Promise.race([recorded, pause(RECORD_PATIENCE)]);
  exec(null, null, plugins.SMART_DEVICE_PLUGIN, action, [information(), values]);
  const word = await inTime(action, Promise.race([recorded, answered]));
  await record();
  if (isTaken()) return;
  Object.assign(told, (await askSwitch()) ?? (await record()));
  const isSilent = !Object.keys(values).some(name => name in told);
  if (!isTaken() && !(word && isSilent)) throw new Error(`${action} was refused`);
}

export const saveSettings = (values: Values) =>
  change('setDeviceState', 'attributes', values, () => readSwitch());

/** Names come with the records of all devices. */
export const saveName = (friendlyName: string) =>
  change('setDeviceProperties', 'properties', { friendlyName }, () =>
    exec(null, null, plugins.SMART_DEVICE_PLUGIN, 'refreshDevices'),
  );
