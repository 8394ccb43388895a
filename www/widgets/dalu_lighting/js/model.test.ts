/*
 * Checks what a bulb model sends over the native bridge and how it reads its stored texts. A test
 * builds a model with bulb() and runs an action on it, while the fake bridge keeps each state in
 * `sent` and answers through onDeviceChanged. The date stands still at NOW, because the start and
 * the end of a fade are reckoned from it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { smartDeviceCallbacks } from '../../../js/app/libs/openCalls.ts';
import { BulbModel } from './model.ts';

const NOW = 1_700_000_000;
/**
 * 6000 tenths are 600 seconds, so this fader has 540 left, and the next one ended a second ago.
 */
const RUNNING = `6000:${NOW - 60}`;
const RUN_OUT = `6000:${NOW - 601}`;

/** As JSON, because the order of the names and the type of each value count. */
let sent: string[];

function bulb(state: object = {}, component?: Record<string, unknown>): BulbModel {
  const deviceCapabilities = { ...new BulbModel().pick('levelControl', 'sleepFader'), onOff: '1', ...state };
  // The state is applied once more, or these two values would overwrite a colour or a white that
  // the test asks for.
  Object.assign(deviceCapabilities, { colorControl: '1:1:0', colorTemperature: '250:0' }, state);
  const information = { udn: 'A1', productName: 'flexBulb' };
  const baseObject = { information, properties: {}, attributes: {}, deviceCapabilities, component };
  const model = new BulbModel(undefined, { baseObject });
  model.report(deviceCapabilities);
  return model;
}

beforeEach(() => {
  // Without fake timers this mocks the date alone, and the timeout in exec still runs by itself.
  vi.setSystemTime(NOW * 1000);
  sent = [];
  window.nativeBridge = {
    exec(_success, _error, _service, _action, [, state]) {
      sent.push(JSON.stringify(state));
      // The answer comes after exec has returned, and names the udn that bulb() gives its models.
      setTimeout(smartDeviceCallbacks.onDeviceChanged, 0, 'A1', { success: 'true' });
    },
  };
});
afterEach(() => void vi.useRealTimers());

const actions = {
  on: (model: BulbModel) => model.switchTo(true, 0),
  off: (model: BulbModel) => model.switchTo(false, 0),
  dim: (model: BulbModel) => model.dim(50),
  tint: (model: BulbModel) => model.tint('colorTemperature', '370'),
  fade: (model: BulbModel) => model.fadeOut(10),
};

// In a bulb that is on, changing the light ends any fader with a length, even one that has run out
// by the clock. In a bulb that is off, only a fader with time left is ended. That call doesn't
// turn the bulb on, so the last tint needs a second one.
test.each<[keyof typeof actions, object, object[]]>([
  ['on', { onOff: '0', levelControl: '3:0' }, [{ onOff: 1, levelControl: '3:0' }]],
  ['off', {}, [{ onOff: 0 }]],
  ['off', { sleepFader: RUN_OUT }, [{ onOff: 0, sleepFader: '0:0' }]],
  ['dim', {}, [{ levelControl: '128:0' }]],
  ['dim', { sleepFader: RUNNING }, [{ levelControl: '128:0', sleepFader: '0:0' }]],
  ['dim', { sleepFader: RUN_OUT }, [{ levelControl: '128:0', sleepFader: '0:0' }]],
  ['dim', { onOff: '0', sleepFader: RUN_OUT }, [{ onOff: '1', levelControl: '128:0' }]],
  ['tint', { sleepFader: '' }, [{ colorTemperature: '370:0' }]],
  ['tint', { onOff: '0', sleepFader: RUN_OUT }, [{ onOff: '1', colorTemperature: '370:0' }]],
  [
    'tint',
    { onOff: '0', sleepFader: RUNNING },
    [{ colorTemperature: '370:0', sleepFader: '0:0' }, { onOff: 1 }],
  ],
  ['fade', {}, [{ sleepFader: `6000:${NOW}` }]],
])('%s, on a bulb with %j', async (action, state, calls) => {
  await actions[action](bulb(state));
  expect(sent).toEqual(calls.map(call => JSON.stringify(call)));
});

// 128 of 255 is 50.2 percent and rounds to 50. A missing first field counts as full, but an empty
// text as 0.
test.each([
  ['255:0', 100],
  ['128:7', 50],
  ['1:0', 0],
  [':0', 100],
  ['', 0],
])('the level "%s" is %i percent', (levelControl, percent) => {
  expect(bulb({ levelControl }).getLevelControl()).toBe(percent);
});

test.each([
  ['260:0', '46000:18000:0', 3850, '#FF0000'],
  ['0:0', '0:0:0', 3500, '#ffffff'],
  ['', '', 3500, '#ffffff'],
])(
  'the white "%s" and the colour "%s" show as %i K and %s',
  (colorTemperature, colorControl, kelvin, colour) => {
    const model = bulb({ colorTemperature, colorControl });
    expect([model.kelvin, model.colour]).toEqual([kelvin, colour]);
  },
);

// One of the two values has to differ from the model's to switch the capability. The second record
// changes the colour from 1:1:0 to 2:2:0 and leaves the white as it was.
test('a bulb shines in what was set last, by whomever', async () => {
  const model = bulb();
  await actions.tint(model);
  model.takeRecord({ deviceCapabilities: { colorControl: '1:1:0', colorTemperature: '370:0' } });
  expect(model.capability).toBe('colorTemperature');
  model.takeRecord({ deviceCapabilities: { colorControl: '2:2:0', colorTemperature: '370:0' } });
  expect(model.capability).toBe('colorControl');
});

// The group's save must not get activeCapability, yet the master itself has to switch to the
// white.
test('a group is told only what its bulbs know', async () => {
  const parent = { save: vi.fn(async () => {}) };
  const master = bulb({}, { groupMaster: true, parent });
  await actions.tint(master);
  expect(parent.save).toHaveBeenCalledExactlyOnceWith(
    master,
    { colorTemperature: '370:0' },
    expect.any(Function),
  );
  expect(master.capability).toBe('colorTemperature');
});
