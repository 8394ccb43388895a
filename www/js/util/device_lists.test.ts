/*
 * Checks the device lists against a pretend shell: how many requests leave the page, which service
 * they go to, and what callers get for a list, a JSON text or a refusal. A test lays out its
 * answers before it calls a list function, since each request takes the next one, and `asked` then
 * shows what reached the shell.
 */
import { beforeEach, expect, test } from 'vitest';
import { actions } from '../common/constants/actions.ts';
import { getNumOfDevices, isDeviceFound, isVantorDeviceFound } from '../uncalled/device_lists.ts';
import { getDevices, getDevicesWithCallback, wDevices } from './device_lists.ts';

let asked: string[];
let answers: unknown[];

/** A shell that gives the prepared answers in turn; an error stands for a refusal. */
beforeEach(() => {
  asked = [];
  // The lists stay in their module between tests, and one left behind would be given out without a
  // request.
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
  // The refusal has removed the entry, so the first call asks anew and the second shares its
  // promise. With the refused request that makes two.
  await Promise.all([getDevices(actions.SELECT_SWITCHES), getDevices(actions.SELECT_SWITCHES)]);
  // No `await` here: the list itself has taken the place of the promise.
  expect(getDevices(actions.SELECT_SWITCHES)).toEqual([lamp]);
  expect(getNumOfDevices(actions.SELECT_SWITCHES)).toBe(1);
  expect(asked).toEqual(['DevicePlugin 5002', 'DevicePlugin 5002']);
});

test('who asks with a callback hears of a failure too', async () => {
  answers = [new Error('busy')];
  const heard = await new Promise(resolve =>
    getDevicesWithCallback(actions.SELECT_VANTOR, (...heard) => resolve(heard)),
  );
  expect(heard).toEqual([[], 'busy']);
});

test.each([
  [actions.SELECT_SWITCHES, [lamp], true],
  [actions.SELECT_SWITCHES, JSON.stringify([lamp]), true],
  [actions.SELECT_SWITCHES, [], false],
  [actions.SELECT_SWITCHES, '', false],
  [actions.SELECT_SWITCHES, new Error('busy'), false],
  [actions.SELECT_LED_DEVICES, [0], false],
  [actions.SELECT_NEST_DEVICES, [lamp], true],
])('whether %s finds devices: %j', async (action, answer, found) => {
  answers = [answer];
  expect(await new Promise(resolve => isDeviceFound(action, resolve))).toBe(found);
  expect(asked[0]).toMatch(action === actions.SELECT_NEST_DEVICES ? /^SmartDevicePlugin/ : /^DevicePlugin/);
});

test('what the Vantor modules can do', async () => {
  const ask = () =>
    new Promise(resolve => isVantorDeviceFound(actions.SELECT_VANTOR, (...flags) => resolve(flags)));
  answers = [
    [
      { SensorPresent: '0', SwitchMode: '1' },
      { SensorPresent: '1', SwitchMode: '1' },
    ],
    [],
  ];
  // Both modules have SwitchMode "1" and one has a sensor, which sets the second flag alone. The
  // empty list sets only the first.
  expect(await ask()).toEqual([false, true, false]);
  expect(await ask()).toEqual([true, false, false]);
});
