/** A lived-in simulated home, for tests of the rules' way to the devices. Nobody waits long in it. */
import { beforeEach } from 'vitest';
import type { Surroundings } from '../../../../home/home.ts';
import { openHome } from '../../../../test/simulated_home.ts';
import { timeout } from '../../common/constants/timeout.ts';
import { ruleSession } from '../store/storage.ts';
import { fetchRules } from './file.ts';

/**
 * Opened once, as the module loads, and shared by whatever imports it. The reset before each test
 * keeps one test's changes from the next.
 */
export const home = await openHome('lived_in');

/**
 * A snapshot from load time, used for names and ids only. `isOn` asks for the state afresh,
 * because a switch may have changed since.
 */
const { devices } = await home.state();
const recordOf = (name: string) => devices.find(({ properties }) => properties.friendlyName === name)!;

export const udnOf = (name: string): string => recordOf(name).information.udn;

/** As rows name it. */
export function idOf(name: string): string {
  const { udn, bridgeUDN, mac } = recordOf(name).information;
  return bridgeUDN ? `${bridgeUDN}:${mac}` : udn;
}

/** Moves the clock on to the next such time; Sunday is 0. */
export const until = (weekday: number, seconds: number) => home.advanceTo(seconds, weekday);

export async function isOn(name: string): Promise<boolean> {
  const { attributes, deviceCapabilities } = (await home.state()).devices.find(
    ({ information }) => information.udn === udnOf(name),
  )!;
  // Attributes are spread last, so they win over capabilities of the same name. `binaryState`
  // counts only where `onOff` is missing.
  const { onOff, binaryState } = { ...deviceCapabilities, ...attributes };
  return (onOff ?? binaryState) === '1';
}

export const set = (name: string, attributes: object) => home.patchDevice(udnOf(name), { attributes });

export const oldFirmware = { properties: { firmwareVersion: 'DALU_WW_2.00.2776' } };

/** The three ways that a change can take. */
export const ways = {
  'at home': async () => {},
  'away, by calendars': () => home.patch({ network: 'Remote_Mobile' }),
  'away, by the file alone': async () => {
    await home.patch({ network: 'Remote_WiFi' });
    ruleSession.FIRMWARE_VERSION_DATA.set([]);
  },
};

export const failing = (call: string, fault: 'refuse' | 'silent'): Partial<Surroundings> => ({
  faults: { [call]: fault },
});

beforeEach(async () => {
  // Changed in place, because code such as `sendWeeks` reads the fields of this one shared object
  // when it runs.
  Object.assign(timeout, {
    RULES_ANSWER: 20_000,
    LONG: 0,
    BEFORE_DELIVERY: 0,
    BEFORE_BULBS: 0,
    AFTER_BULBS: 0,
    AFTER_BULBS_REMOTE: 0,
  });
  // Storage is cleared and the home reset before `fetchRules`, so the phone starts from the home's
  // own file and not from leftovers of the last test.
  sessionStorage.clear();
  localStorage.clear();
  await home.reset();
  await home.patch({ latency: 0 });
  await fetchRules('home');
});
