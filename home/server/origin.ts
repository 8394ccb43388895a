import type { IncomingMessage } from 'node:http';
import { isIP } from 'node:net';

/**
 * Whether a request comes from one of the server's own pages, or from no page at all. Any page that the
 * developer has open could else drive the home, also by pointing a name of its own at this machine.
 */
export function isOwn(
  { method, headers }: IncomingMessage,
  allowedHosts: readonly string[] | true = [],
): boolean {
  const { host = '', origin, 'sec-fetch-site': site = 'none', 'sec-fetch-dest': destination } = headers;
  const name = host.replace(/:\d+$/, '').replace(/^\[|\]$/g, '');
  const isOurName = allowedHosts === true || isIP(name) > 0 || ['localhost', ...allowedHosts].includes(name);
  if (!isOurName) return false;
  if (origin !== undefined) return origin.replace(/^https?:\/\//, '') === host;
  const followsLink = method === 'GET' && destination === 'document';
  return site === 'none' || site === 'same-origin' || followsLink;
}
