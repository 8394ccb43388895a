/**
 * The shell's first answer about the devices.
 *
 * A page that is going to show them asks while the app is still loading. Until the list is there, the answer and
 * what the shell reports by itself are kept for it, in the order in which they came: the newest word must be the last.
 */
import { type DeviceRecord, isHidden } from '../../../common/device_record.ts';
import { isTrue } from '../../../common/flags.ts';
import { infoLog } from '../../../common/log.ts';
import { quietly } from '../../../common/promises.ts';
import { answerShell } from '../../../common/shell.ts';
import { getDevice, getDevices } from '../smartDevicePlugin.ts';

const callbacks = [
  'onDeviceAdded',
  'onDeviceUpdated',
  'onDeviceRemoved',
  'onGroupUpdated',
  'onGroupRemoved',
  'onReset',
  'onSetRemote',
  'onGetZigbeeStatusDone',
  'onCheckNestAuth',
  'onNestDeauth',
];

type Callback = (...args: unknown[]) => void;

let asked: Promise<unknown> | undefined;
let list: ((records: DeviceRecord[]) => void) | undefined;
const missed: (() => void)[] = [];

function hearAnswer(answer: DeviceRecord[] | string): void {
  if (!list) {
    missed.push(() => hearAnswer(answer));
    return;
  }
  const records: DeviceRecord[] = typeof answer === 'string' ? JSON.parse(answer) : answer;
  const wasHidden = (record?: DeviceRecord) => isTrue(record?.properties?.['hide']);
  list(records.filter(record => !wasHidden(record)));
  // They may be there again. What is stored doesn't say, so each is listed when it answers.
  for (const record of records)
    if (wasHidden(record) && !isHidden(record))
      quietly(getDevice(() => list!([record]), { baseObject: record }));
}

export function askForDevices(): void {
  const keep =
    (name: string): Callback =>
    (...args) =>
      missed.push(() => (window.smartDevicePlugin as Record<string, Callback>)[name]!(...args));
  answerShell('smartDevicePlugin', Object.fromEntries(callbacks.map(name => [name, keep(name)])));
  // Whoever takes the answer hears of a failure. Until then it is nobody's.
  asked = quietly(getDevices(hearAnswer));
}

/**
 * Tells what was kept to a list that hears the shell by now, and the answer whenever it comes.
 * Settles with the answer, for which there is no time limit.
 */
export function firstDevices(take: (records: DeviceRecord[]) => void): Promise<unknown> {
  list = take;
  for (const tell of missed.splice(0))
    try {
      tell();
    } catch (error) {
      infoLog('firstDevices', error);
    }
  return asked ?? getDevices(hearAnswer);
}
