import type { IncomingMessage } from 'node:http';
import { Home } from '../home.ts';

const homes = new Map<string, Home>();

/** The address names it, or else a cookie. */
const named = ({ url = '', headers }: IncomingMessage, what: string): string | undefined =>
  (new RegExp(`[?&]${what}=([^&]+)`).exec(url) ??
    new RegExp(`(?:^|;\\s*)${what}=([^;]+)`).exec(headers.cookie ?? ''))?.[1];

/** Browsers that name no home share one, and those that name no phone have its first. */
export function homeOf(request: IncomingMessage): Home {
  const name = named(request, 'home') ?? 'default';
  const home = homes.get(name) ?? new Home();
  homes.set(name, home);
  const phone = named(request, 'phone');
  return phone ? home.seenFrom(phone) : home;
}

export function closeHomes(): void {
  for (const home of homes.values()) home.close();
}
