import { expect, test } from 'vitest';
import { answerShell } from '../../../common/shell.ts';
import { askForDevices, firstDevices } from './firstDevices.ts';

test('a list hears the answer and the reports in the order in which they came, also within one task', () => {
  let answer: (records: unknown) => void = () => {};
  window.nativeBridge = {
    exec(success) {
      answer = success;
    },
  };
  const report = (text: string) =>
    (window.smartDevicePlugin as { onDeviceUpdated(text: string): void }).onDeviceUpdated(text);
  askForDevices();
  report('before');
  answer('["answer"]');
  report('after');

  const heard: unknown[] = [];
  answerShell('smartDevicePlugin', { onDeviceUpdated: (text: string) => heard.push(text) });
  firstDevices(records => heard.push(...records));
  report('newest');
  expect(heard).toEqual(['before', 'answer', 'after', 'newest']);
});
