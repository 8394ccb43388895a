/** Lets a module test talk to a simulated home of its own, through the same bridge as the app. */
import type { Fault } from '../home/faults.ts';
import type { Snapshot, Surroundings } from '../home/home.ts';
import type { Layout, NewRule } from '../home/rules/other_phone.ts';

export async function openHome(seed = 'default') {
  const query = `?home=${Math.random()}`;
  const pull = async (method: string, path: string, sent?: object): Promise<Snapshot> => {
    const response = await fetch(`/home${path}${query}`, { method, body: sent && JSON.stringify(sent) });
    if (!response.ok) throw new Error(await response.text());
    return response.json();
  };
  await pull('POST', '/reset', { seed });
  await new Promise((resolve, reject) => {
    const script = document.createElement('script');
    script.src = `/home/bridge.js${query}`;
    script.onload = resolve;
    script.onerror = reject;
    document.head.append(script);
  });
  return {
    reset: (to = seed) => pull('POST', '/reset', { seed: to }),
    state: () => pull('GET', ''),
    patch: (changes: Partial<Surroundings>) => pull('PATCH', '', changes),
    patchDevice: (udn: string, changes: { attributes?: object; properties?: object; fault?: Fault }) =>
      pull('PATCH', `/devices/${encodeURIComponent(udn)}`, changes),
    otherPhone: (rules?: NewRule[]) => pull('POST', '/other_phone', { rules }),
    rulesFile: (layout: Layout) => pull('POST', '/rules_file', { layout }),
    advance: (seconds: number) => pull('POST', '/clock', { advance: seconds }),
  };
}
