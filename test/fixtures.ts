import { randomUUID } from 'node:crypto';
import { test as base, expect, type Page } from '@playwright/test';
import type { Position } from '../home/control.ts';
import type { Seed } from '../home/devices/device.ts';
import type { Release } from '../home/devices/firmware.ts';
import type { Group } from '../home/devices/groups.ts';
import type { Fault } from '../home/faults.ts';
import type { Snapshot, Surroundings } from '../home/home.ts';
import type { Call } from '../home/phone/calls.ts';
import type { Layout, NewRule } from '../home/rules/other_phone.ts';

export { expect } from '@playwright/test';

/** The app may set out for a page twice; what counts is where it ends up. */
export async function arrive(page: Page, address: RegExp): Promise<void> {
  await expect(page).toHaveURL(address, { timeout: 30_000 });
  await page.waitForLoadState();
}

/** The levers of the test's own home. */
export interface Levers {
  state(): Promise<Snapshot>;
  patch(changes: Partial<Surroundings>): Promise<Snapshot>;
  patchDevice(
    udn: string,
    changes: { attributes?: object; properties?: object; fault?: Fault },
  ): Promise<Snapshot>;
  /** Works one of the levers that the device's kind brings. */
  pull(udn: string, lever: string, position?: Position): Promise<Snapshot>;
  /** Several are found in one burst. */
  addDevice(...devices: Seed[]): Promise<Snapshot>;
  removeDevice(udn: string): Promise<Snapshot>;
  /** The shell forgets its devices and reports them anew. */
  relist(): Promise<Snapshot>;
  /** Another phone saves and delivers these rules, or one of its own. */
  otherPhone(rules?: NewRule[]): Promise<Snapshot>;
  /** Another phone makes, changes, renames or dissolves a group. */
  regroup(group: Group): Promise<Snapshot>;
  /** The name of every device, group and rule gets an ending of markup and quotes. */
  oddNames(): Promise<Snapshot>;
  /** The devices hold a rules file of an older or a newer app. */
  rulesFile(layout: Layout): Promise<Snapshot>;
  /** There is new firmware, which installs unless told otherwise. */
  releaseFirmware(release?: Release): Promise<Snapshot>;
  advance(seconds: number): Promise<Snapshot>;
  reset(seed: string): Promise<Snapshot>;
  /** An event of the phone: "pause", "resume", "backbutton". */
  event(event: string): Promise<Snapshot>;
  /** The action as it was sent: 9001 is not "9001". */
  calls(service: string, action: string | number): Promise<Call[]>;
}

/** What went wrong in the browser. Anything that is left here fails the flow. */
export interface Mishaps {
  /** For a flow that brings one about on purpose. */
  allow(mishap: RegExp): void;
}

export const test = base.extend<{ home: Levers; mishaps: Mishaps; knowsTutorial: boolean }>({
  /** Otherwise its invitation comes up in every flow that moves the clock on. */
  knowsTutorial: [true, { option: true }],
  context: async ({ context, knowsTutorial }, use) => {
    if (knowsTutorial)
      await context.addInitScript(() => {
        if (window === top && location.protocol === 'http:') localStorage.setItem('firstTimeLaunch', 'false');
      });
    await use(context);
  },
  mishaps: [
    async ({ context }, use) => {
      const seen: string[] = [];
      const allowed: RegExp[] = [];
      context.on('weberror', event => seen.push(`Uncaught: ${event.error().stack || event.error()}`));
      context.on('response', response => {
        if (response.status() === 404) seen.push(`Missing: ${response.url()}`);
      });
      await use({ allow: mishap => allowed.push(mishap) });
      expect(seen.filter(mishap => !allowed.some(pattern => pattern.test(mishap)))).toEqual([]);
    },
    { auto: true },
  ],
  home: [
    async ({ context, baseURL }, use) => {
      await context.addCookies([{ name: 'home', value: randomUUID(), url: baseURL! }]);
      const pull = async (method: string, path: string, data?: object): Promise<Snapshot> => {
        const response = await context.request.fetch(`/home${path}`, { method, data });
        if (!response.ok()) throw new Error(await response.text());
        return response.json();
      };
      await use({
        state: () => pull('GET', ''),
        patch: changes => pull('PATCH', '', changes),
        patchDevice: (udn, changes) => pull('PATCH', `/devices/${encodeURIComponent(udn)}`, changes),
        pull: (udn, lever, position) =>
          pull('POST', `/devices/${encodeURIComponent(udn)}/${lever}`, { position }),
        addDevice: (...devices) => pull('POST', '/devices', devices),
        removeDevice: udn => pull('DELETE', `/devices/${encodeURIComponent(udn)}`),
        relist: () => pull('POST', '/relist'),
        otherPhone: rules => pull('POST', '/other_phone', { rules }),
        regroup: group => pull('POST', '/groups', group),
        oddNames: () => pull('POST', '/odd_names'),
        rulesFile: layout => pull('POST', '/rules_file', { layout }),
        releaseFirmware: (release = {}) => pull('POST', '/firmware', release),
        advance: seconds => pull('POST', '/clock', { advance: seconds }),
        reset: seed => pull('POST', '/reset', { seed }),
        event: event => pull('POST', '/event', { event }),
        calls: async (service, action) =>
          (await pull('GET', '')).calls.filter(call => call.service === service && call.action === action),
      });
    },
    { auto: true },
  ],
});
