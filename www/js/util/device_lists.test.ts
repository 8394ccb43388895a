import { beforeEach, expect, test } from 'vitest';
import { actions } from '../common/constants/actions.ts';
import { getDevices, getDevicesWithCallback, wDevices } from './device_lists.ts';

let asked: string[];
let answers: unknown[];

/** A shell that gives the prepared answers in turn; an error stands for a refusal. */
beforeEach(() => {
  asked = [];
  for (const action of Object.keys(wDevices)) delete wDevices[action];
  window.nativeBridge = {
    exec(success, error, service, action) {
      asked.push(`${service} ${action}`);
      const answer = answers.shift();
      queueMicrotask(() => (answer instanceof Error ? error(answer.message) : success(answer)));
    },
  };
  return () => {
    delete window.nativeBridge;
  };
});

const lamp = { udn: 'uuid:Socket-1', friendlyName: 'Lamp' };

test('a list is asked for once a page, and again after a failure', async () => {
  answers = [new Error('busy'), [lamp]];
  await expect(getDevices(actions.SELECT_SWITCHES)).rejects.toBe('busy');
  await Promise.all([getDevices(actions.SELECT_SWITCHES), getDevices(actions.SELECT_SWITCHES)]);
  expect(getDevices(actions.SELECT_SWITCHES)).toEqual([lamp]);
  expect(asked).toEqual(['DevicePlugin 5002', 'DevicePlugin 5002']);
});

test('who asks with a callback hears of a failure too', async () => {
  answers = [new Error('busy')];
  const heard = await new Promise(resolve =>
    getDevicesWithCallback(actions.SELECT_VANTOR, (...heard) => resolve(heard)),
  );
  expect(heard).toEqual([[], 'busy']);
});
