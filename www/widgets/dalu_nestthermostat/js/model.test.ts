/*
 * Checks the steps and the activity of the thermostat model, the choice of error texts, and which
 * calls a refusal ends. The tables of temperatures run against models built by one helper and need
 * no shell. The last test goes through the service's own list of open calls, which outlives a
 * single case, so each case must see all of its calls ended before the next begins.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { smartDeviceCallbacks } from '../../../js/app/libs/openCalls.ts';
import { setDeviceState } from '../../../js/app/libs/smartDevicePlugin.ts';
import { Model } from './model.ts';
import { awaitService, errorKey, isExplained, onServiceError } from './service.ts';
import type { Direction } from './temperatures.ts';

/**
 * Adds the scale to each temperature's name, as a record has it: 'F' with a targetTemperature of
 * '89' becomes targetTemperatureF. Limits and units come from the model's defaults.
 */
const thermostat = (scale: string, temperatures: Record<string, unknown>, hvac = 'heat') =>
  new Model({
    temperatureScale: scale,
    hvac,
    ...Object.fromEntries(Object.entries(temperatures).map(([name, value]) => [name + scale, value])),
  });

// Beyond a limit, only the way back is open: 95 down gives 94, cut to the maximum of 90, while 95
// up is cut to 90 as well, which lies the wrong way. A value between two steps goes to the next
// one: 21.3 up is floor(42.6) + 1 = 43 halves, or 21.5.
test.each<[string, string, Direction, number | undefined]>([
  ['F', '89', 1, 90],
  ['F', '90', 1, undefined],
  ['F', '95', 1, undefined],
  ['F', '95', -1, 90],
  ['C', '9.5', -1, 9],
  ['C', '9', -1, undefined],
  ['C', '21.3', 1, 21.5],
  ['F', '', 1, undefined],
])('in %s the target %j, moved by %i, is %s', (scale, targetTemperature, direction, next) => {
  const values = thermostat(scale, { targetTemperature }).step('targetTemperature', direction);
  expect(values).toEqual(next && { [`targetTemperature${scale}`]: next });
});

// From 68 to 71, raising low to 69 pushes high to 69 + 3 = 72, and both are saved. From 66 to 75
// high can stay, so only 67 is. With 87 and 90 low can't rise, as its limit is 90 - 3.
test.each<[string, string[], 'Low' | 'High', Direction, unknown[] | undefined]>([
  ['F', ['66', '75'], 'Low', 1, [67]],
  ['F', ['68', '71'], 'Low', 1, [69, 72]],
  ['F', ['70', '71'], 'Low', 1, [71, 74]],
  ['F', ['87', '90'], 'Low', 1, undefined],
  ['F', ['87', '90'], 'High', 1, undefined],
  ['C', ['20', '21.5'], 'High', -1, [19.5, 21]],
  ['C', ['9', '10.5'], 'High', -1, undefined],
  ['C', ['20', 'none'], 'Low', -1, undefined],
])('in %s the range %j, its %s moved by %i, is %j', (scale, [low, high], bound, direction, next) => {
  const model = thermostat(scale, { targetTemperatureLow: low, targetTemperatureHigh: high });
  const values = model.step(`targetTemperature${bound}`, direction);
  expect(values && Object.values(values)).toEqual(next);
});

// Whole degrees are compared, so 70.5 is not yet above a target of 70. In heat-cool the range of
// 68 to 75 decides and the single target is ignored.
test.each([
  ['heat-cool', '76', 'cool'],
  ['heat-cool', '72', 'inactive'],
  ['heat-cool', '67', 'heat'],
  ['heat', '76', 'inactive'],
  ['cool', '76', 'cool'],
  ['cool', '70.5', 'inactive'],
  ['cool', '60', 'inactive'],
])('set to %s, in a room of %s degrees, it is %s', (hvac, ambientTemperature, activity) => {
  const targets = { targetTemperature: '70', targetTemperatureLow: '68', targetTemperatureHigh: '75' };
  expect(thermostat('F', { ambientTemperature, ...targets }, hvac).activity).toBe(activity);
});

// The type is trimmed before it is looked up. Status 429 leads to 'blocked' only for a known type.
test.each([
  ['400', ' lock-enabled ', 'lock-enabled'],
  ['429', 'lock-enabled', 'blocked'],
  ['429', 'other', 'default'],
  ['429', undefined, 'default'],
])('the error %s of type %j has the texts of %s', (status, type, key) => {
  expect(errorKey(status, type)).toBe(key);
});

afterEach(() => vi.unstubAllGlobals());

test.each([
  ['of another, which obeys later', 'A B', 'no A', 'taken refused'],
  ['of another, which has just obeyed', 'A B', 'A no', 'taken refused'],
  ['of both', 'A B', 'no no', 'refused refused'],
  ['of the first of two changes', 'A A', 'no A', 'refused taken'],
  ['of both of its changes, while another obeys', 'A B A', 'no no B', 'refused taken refused'],
])('a refusal ends the call %s', async (_name, calls, words, ends) => {
  // This bridge swallows each command, so a call can end only through the words played below.
  vi.stubGlobal('nativeBridge', { exec() {} });
  onServiceError(() => {});
  const endings = calls.split(' ').map(udn => {
    const baseObject = { information: { udn }, properties: {}, attributes: {}, deviceCapabilities: {} };
    return awaitService(udn, setDeviceState(null, { baseObject }, {})).then(
      () => 'taken',
      reason => (isExplained(reason) ? 'refused' : 'failed'),
    );
  });
  // The loop never awaits, so an obeyed call is still listed when the next word comes. In 'A no'
  // the refusal finds two open calls and stays undecided until A's has been removed, which leaves
  // B's as the refused one.
  for (const word of words.split(' '))
    if (word === 'no')
      (window.smartDevicePlugin as { onNestErrorCode(status: string): void }).onNestErrorCode('400');
    else smartDeviceCallbacks.onDeviceChanged(word, { success: 'true' });
  expect((await Promise.all(endings)).join(' ')).toBe(ends);
});
