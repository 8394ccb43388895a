/** Lets a module test talk to a simulated home of its own, through the same bridge as the app. */
import { leversOf } from './levers.ts';

export async function openHome(seed = 'default') {
  const query = `?home=${Math.random()}`;
  const levers = leversOf(path => `/home${path}${query}`);
  await levers.reset(seed);
  await new Promise((resolve, reject) => {
    const script = document.createElement('script');
    script.src = `/home/bridge.js${query}`;
    script.onload = resolve;
    script.onerror = reject;
    document.head.append(script);
  });
  return { ...levers, reset: (to = seed) => levers.reset(to) };
}
