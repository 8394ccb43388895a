/** The levers of a simulated home, for flows and module tests. Each answers with the home's state. */
import type { Position } from '../home/control.ts';
import type { Seed } from '../home/devices/device.ts';
import type { DeviceChanges } from '../home/devices/devices.ts';
import type { Release } from '../home/devices/firmware.ts';
import type { Group } from '../home/devices/groups.ts';
import type { Snapshot, Surroundings } from '../home/home.ts';
import type { Edits, Layout, NewRule } from '../home/rules/other_phone.ts';

export type Levers = ReturnType<typeof leversOf>;

/** `address` gives the address of a path below this home's `/home`. */
export function leversOf(address: (path: string) => string) {
  async function send(method: string, path: string, sent?: object): Promise<Snapshot> {
    const response = await fetch(address(path), { method, body: sent && JSON.stringify(sent) });
    if (!response.ok) throw new Error(await response.text());
    return response.json();
  }
  const device = (udn: string) => `/devices/${encodeURIComponent(udn)}`;
  const state = () => send('GET', '');
  const advance = (seconds: number) => send('POST', '/clock', { advance: seconds });

  return {
    state,
    reset: (seed: string) => send('POST', '/reset', { seed }),
    patch: (changes: Partial<Surroundings>) => send('PATCH', '', changes),
    /** An event of the phone: "pause", "resume", "backbutton". */
    event: (event: string) => send('POST', '/event', { event }),
    /** The action as it was sent: 9001 is not "9001". */
    calls: async (service: string, action: string | number) =>
      (await state()).calls.filter(call => call.service === service && call.action === action),

    advance,
    /** Moves the clock on until it next shows so many seconds after midnight, on any day or that one. Sunday is 0. */
    async advanceTo(seconds: number, weekday?: number) {
      const now = new Date((await state()).clock);
      const then = new Date(now.getFullYear(), now.getMonth(), now.getDate(), 0, 0, seconds);
      while (then <= now || then.getDay() !== (weekday ?? then.getDay())) then.setDate(then.getDate() + 1);
      return advance((then.getTime() - now.getTime()) / 1000);
    },

    patchDevice: (udn: string, changes: DeviceChanges) => send('PATCH', device(udn), changes),
    /** Works one of the levers that the device's kind brings. */
    pull: (udn: string, lever: string, position?: Position) =>
      send('POST', `${device(udn)}/${lever}`, { position }),
    /** Several are found in one burst. */
    addDevice: (...devices: Seed[]) => send('POST', '/devices', devices),
    removeDevice: (udn: string) => send('DELETE', device(udn)),
    /** The shell forgets its devices and reports them anew. */
    relist: () => send('POST', '/relist'),
    /** There is new firmware, which installs unless told otherwise. */
    releaseFirmware: (release: Release = {}) => send('POST', '/firmware', release),

    /** Another phone saves and delivers these rules, or one of its own, and edits others. */
    otherPhone: (rules?: NewRule[], edits?: Edits) => send('POST', '/other_phone', { rules, ...edits }),
    /** Another phone makes, changes, renames or dissolves a group. */
    regroup: (group: Group) => send('POST', '/groups', group),
    /** The name of every device, group and rule gets an ending of markup and quotes. */
    oddNames: () => send('POST', '/odd_names'),
    /** The devices hold a rules file of an older or a newer app. */
    rulesFile: (layout: Layout) => send('POST', '/rules_file', { layout }),
  };
}
