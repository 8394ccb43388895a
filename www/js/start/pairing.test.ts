/*
 * Runs the pairing steps against a fake shell and checks which calls reach it, in what order and
 * how far apart. The heard helper installs the bridge, runs a step while 40 seconds of fake time
 * pass, since the pauses of the steps end only with that clock, and returns the calls as one
 * string. Before each test the markup is put back and the session store emptied.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import markup from '../../index.html?raw';
import { deviceUrns } from '../common/constants/setup.ts';
import { local, setup } from '../common/storage.ts';
import { closeAccessPoint } from './after_setup.ts';
import { manualConnect, setUpDevice } from './pairing.ts';

// The steps end by leaving the page.
navigation.addEventListener('navigate', event => event.preventDefault());

const link = ['Dalu.Link.1', deviceUrns.DEVICE_TYPE_BRIDGE, '', '', ''];
const refused = Symbol();

/** What a shell hears that answers at once, each call with the milliseconds since the one before. */
async function heard(step: () => Promise<void>, answers: Record<string, unknown>): Promise<string> {
  const calls: string[] = [];
  let last = Date.now();
  window.nativeBridge = {
    exec(success, fail, _service, action) {
      // These calls stay out of the record and get no answer, so no event from the listeners
      // decides a test.
      if (/getNetworkName|SetupListeners/.test(`${action}`)) return;
      calls.push(Date.now() > last ? `+${Date.now() - last} ${action}` : `${action}`);
      last = Date.now();
      const answer = answers[action];
      if (answer === refused) fail('refused');
      else success(typeof answer === 'function' ? answer() : answer);
    },
  };
  await Promise.all([step(), vi.advanceTimersByTimeAsync(40_000)]);
  return calls.join(', ');
}

beforeEach(() => {
  vi.useFakeTimers();
  document.body.innerHTML = new DOMParser().parseFromString(markup, 'text/html').body.innerHTML;
  sessionStorage.clear();
  setup.deviceSSID.set(link[0]!);
});

afterEach(() => {
  vi.useRealTimers();
  delete window.nativeBridge;
});

// The 1050 ms are timeout.MEDIUM plus ONE_SECOND; the listener starts alongside and its 100 ms add
// nothing. The answer '1' counts as joined.
test.each([
  ['answered', 'S', '+1050 postAPPasswordData, +5000 enableRemoteAccess, 8025'],
  ['refused', refused, '+1050 postAPPasswordData, +5000 enableRemoteAccess'],
])('a new bridge is remembered only after remote access was answered: %s', async (_, answer, calls) => {
  const answers = { postAPPasswordData: '1', enableRemoteAccess: answer };
  expect(await heard(manualConnect, answers)).toBe(calls);
});

// After 'true' come a pause of 500 ms and timeout.LONG, 100 ms, which makes +600; after 'false'
// only LONG passes before the scan.
test.each([
  ['false', 'setConfigStatus, +100 getWiFiAPList'],
  ['true', '8026, setConfigStatus, +600 connectToDeafultRouter, +50 8025, 2002, enableRemoteAccess'],
])('a bridge that says %s to a saved network gets its time', async (getConfigStatus, calls) => {
  local.REMEMBER_WIFI_SETTINGS.set('true');
  const answers = { setupDeviceDetails: link, getConfigStatus, connectToDeafultRouter: ['1', 'Elm'] };
  expect(await heard(setUpDevice, answers)).toBe(
    `recreateControlPoint, +200 setupDeviceDetails, getConfigStatus, ${calls}`,
  );
  expect(local.REMEMBER_WIFI_SETTINGS.get()).toBeNull();
});

test('a slow scan for networks is waited for', async () => {
  const networks = [{ ssid: 'Elm', security: 'OPEN/NONE', channel: '1', signal: 50 }];
  // The networks are passed on by setTimeout and become the promise's value after 25 s, within the
  // 40 s that heard plays through.
  const getWiFiAPList = () => new Promise(resolve => setTimeout(resolve, 25_000, networks));
  await heard(setUpDevice, { setupDeviceDetails: link, getWiFiAPList });
  expect(setup.AP_LIST.get()).toEqual(networks);
});

test('an access point gets its time to close, the phone to leave it, and one that stays is told', async () => {
  // The pattern asks for at least two checks, a second apart, and leaves their number open.
  expect(await heard(closeAccessPoint, { 7017: 'DALU' })).toMatch(
    /^closeAccessPoint, \+10000 stopUpNpService, 7017(, \+1000 7017)+$/,
  );
  expect(document.getElementById('status_holder')).toHaveTextContent(
    "We've lost connection with the Dalu device.",
  );
});
