/*
 * Turns a request path into one reply. A request finds its home through homeOf, then goes down a
 * chain: the fixed table of files, the special paths, the cloud prefix and at last the levers,
 * with next called when no lever knows the path. Whatever throws after the home is found becomes a
 * 400 with the error as text.
 */
import { readFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';
import { build, type Rolldown, transformWithOxc } from 'vite';
import { pullLever } from '../levers.ts';
import { readCall } from '../phone/page.ts';
import { setupFile } from '../phone/setup_files.ts';
import { carryOut } from '../services/index.ts';
import { browse } from '../web/browsing.ts';
import { helpPage, video } from '../web/help.ts';
import { homeOf } from './homes.ts';

const inHome = (file: string): string => join(import.meta.dirname, '..', file);
const read = (file: string): string => readFileSync(inHome(file), 'utf8');

/** With all that it imports, since the server of the built app serves no sources. */
async function bundle(file: string): Promise<string> {
  // With write off the result stays in memory, and configFile false keeps the app's own Vite
  // configuration out. One entry in one format gives a list of one output, hence the
  // destructuring.
  const [{ output }] = (await build({
    configFile: false,
    logLevel: 'error',
    build: { write: false, minify: false, lib: { entry: inHome(file), formats: ['es'] } },
  })) as [Rolldown.RolldownOutput];
  return output[0].code;
}

async function bridge(request: IncomingMessage): Promise<string> {
  // Browsers don't run TypeScript, so the types are stripped at each request. The second argument
  // tells the transformer which language it reads.
  const { code } = await transformWithOxc(read('bridge.ts'), 'bridge.ts');
  // The offset stands before the code that may use it, with its value at the time of the request.
  return `var homeClockOffset = ${homeOf(request).clock.offset};\n${code}`;
}

const files: Record<string, [type: string, content: (request: IncomingMessage) => string | Promise<string>]> =
  {
    '/bridge.js': ['text/javascript', bridge],
    '/panel': ['text/html', () => read('panel/panel.html')],
    '/panel.css': ['text/css', () => read('panel/panel.css')],
    '/panel.js': ['text/javascript', () => bundle('panel/panel.ts')],
  };

export function reply(response: ServerResponse, type: string, content: string | Buffer, status = 200): void {
  response.writeHead(status, { 'Content-Type': `${type}; charset=utf-8`, 'Cache-Control': 'no-store' });
  response.end(content);
}

/** Everything below `/home`. */
export async function serve(
  request: IncomingMessage,
  response: ServerResponse,
  next: () => void,
): Promise<void> {
  const { url = '/', method = 'GET', headers } = request;
  const [path = '/', search] = url.split('?');
  const query = new URLSearchParams(search);
  // A missing address becomes an empty text. For /site, new URL then throws, which ends in the 400
  // below.
  const address = query.get('address') ?? '';
  const file = files[path];
  const home = homeOf(request);
  try {
    // The body is a stream that can be read only once, so it is read here for all branches.
    const body = method === 'GET' ? '' : await text(request);
    if (file) reply(response, file[0], await file[1](request));
    else if (path === '/bridge' && method === 'POST') {
      // A page that was being left: nobody waits for the answer.
      await carryOut(home, { send() {}, hearsDevices: false }, readCall(body));
      reply(response, 'text/plain', '');
    } else if (path === '/browser') reply(response, 'text/html', browse(home, address));
    else if (path === '/site') reply(response, 'text/html', helpPage(new URL(address)).html);
    else if (path === '/video') reply(response, 'video/webm', video());
    else if (path === '/file') {
      const xml = setupFile(home.devices, address);
      reply(response, 'application/xml', xml ?? '', xml ? 200 : 404);
    } else if (path.startsWith('/cloud/')) {
      // The slash stays: /cloud/a/b asks the cloud for /a/b.
      const answer = home.cloud.ask(path.slice('/cloud'.length), headers.authorization, body, query);
      // A silent answer leaves the response open, so the caller waits until it gives up by itself.
      if (!answer.isSilent) reply(response, 'application/xml', answer.xml, answer.status);
    } else {
      // An empty body counts as an empty object, since JSON.parse would throw on it.
      const answer = pullLever(home, method, path, body ? JSON.parse(body) : {});
      if (answer === undefined) next();
      else reply(response, 'application/json', JSON.stringify(answer));
    }
  } catch (error) {
    reply(response, 'text/plain', String(error), 400);
  }
}
