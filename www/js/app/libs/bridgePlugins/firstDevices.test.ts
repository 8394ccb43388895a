/*
 * Plays the shell with a bridge that keeps the latest success callback, so that the test decides
 * when an answer comes. Reports and the answer arrive before there is a list.
 */
import { expect, test } from 'vitest';
import { answerShell } from '../../../common/shell.ts';
import { askForDevices, firstDevices } from './firstDevices.ts';

test('a list hears the answer and the reports in the order in which they came, also within one task', () => {
  let answer: (records: unknown) => void = () => {};
  const calls: unknown[] = [];
  window.nativeBridge = {
    exec(success, _error, _service, action) {
      answer = success;
      calls.push(action);
    },
  };
  const report = (text: string) =>
    (window.smartDevicePlugin as { onDeviceUpdated(text: string): void }).onDeviceUpdated(text);
  askForDevices();
  report('before');
  const hidden = { properties: { hide: '1', isDiscovered: 'true' } };
  answer(JSON.stringify(['answer', hidden]));
  report('after');

  const heard: unknown[] = [];
  // Has to come before `firstDevices`, which replays kept reports through whatever handler the
  // window has by then.
  answerShell('smartDevicePlugin', { onDeviceUpdated: (text: string) => heard.push(text) });
  firstDevices(records => heard.push(...records));
  report('newest');
  expect(heard).toEqual(['before', 'answer', 'after', 'newest']);
  // What is hidden has to answer by itself.
  expect(calls).toEqual(['getDevices', 'getDevice']);
  // By now `answer` belongs to the `getDevice` call for the hidden record.
  answer({});
  expect(heard.at(-1)).toEqual(hidden);
});
