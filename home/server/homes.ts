import type { IncomingMessage } from 'node:http';
import { Home } from '../home.ts';

const homes = new Map<string, Home>();

/** Each browser with its own cookie `home` has its own home; the others share one. An address can name one too. */
export function homeOf(request: IncomingMessage): Home {
  const named =
    /[?&]home=([^&]+)/.exec(request.url ?? '') ?? /(?:^|;\s*)home=([^;]+)/.exec(request.headers.cookie ?? '');
  const name = named?.[1] ?? 'default';
  const home = homes.get(name) ?? new Home();
  homes.set(name, home);
  return home;
}

export function closeHomes(): void {
  for (const home of homes.values()) home.close();
}
