import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { session } from '../../common/storage.ts';
import { saveName, saveSettings } from './orlant.ts';

const udn = 'uuid:Plug';

/** What the plug has, and tells when it is asked. */
let has: Record<string, string>;

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  session.DEVICE_EDIT_DALU_UDN.set(udn);
  has = { powerThreshold: '8000' };
  const tell = () =>
    shell().onDeviceUpdated({ information: { udn }, properties: { friendlyName: 'Washer' } });
  vi.stubGlobal('nativeBridge', {
    exec(success: (answer?: object) => void, _error: unknown, _service: string, action: string) {
      if (action === 'getDevice') success({ attributeList: JSON.stringify(has) });
      if (action === 'refreshDevices') tell();
    },
  });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const shell = () =>
  window.smartDevicePlugin as {
    onDeviceChanged(key: string, answer: object): void;
    onDeviceUpdated(record: object): void;
  };

test.each([
  ['a threshold that the plug has', () => saveSettings({ powerThreshold: 8000 }), 'true', true],
  ['a threshold that it has not taken', () => saveSettings({ powerThreshold: 9000 }), 'true', false],
  ['a threshold that it has all the same', () => saveSettings({ powerThreshold: 8000 }), 'false', true],
  ['a name that it has', () => saveName('Washer'), 'true', true],
  ['a name that it has not taken', () => saveName('Dryer'), 'true', false],
])('%s is told as it is, whatever call a late answer belongs to', async (_what, save, success, isSaved) => {
  const saving = save().then(
    () => true,
    () => false,
  );
  shell().onDeviceChanged(udn, { success });
  await vi.advanceTimersByTimeAsync(10_000);
  expect(await saving).toBe(isSaved);
});
