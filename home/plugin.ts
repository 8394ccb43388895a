import { readFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { join, resolve } from 'node:path';
import type { Duplex } from 'node:stream';
import { text } from 'node:stream/consumers';
import { type Connect, type Plugin, type PreviewServer, transformWithOxc, type ViteDevServer } from 'vite';
import { WebSocketServer } from 'ws';
import { Home } from './home.ts';
import { pullLever } from './levers.ts';
import { carryOut } from './services/index.ts';

const here = import.meta.dirname;
const bridgeTag = '<script src="/home/bridge.js"></script>';

const homes = new Map<string, Home>();

/** Each browser with its own cookie `home` has its own home; the others share one. An address can name one too. */
function homeOf(request: IncomingMessage): Home {
  const named =
    /[?&]home=([^&]+)/.exec(request.url ?? '') ?? /(?:^|;\s*)home=([^;]+)/.exec(request.headers.cookie ?? '');
  const name = named?.[1] ?? 'default';
  const home = homes.get(name) ?? new Home();
  homes.set(name, home);
  return home;
}

const compile = async (file: string): Promise<string> =>
  (await transformWithOxc(readFileSync(join(here, file), 'utf8'), file)).code;

function reply(response: ServerResponse, type: string, content: string, status = 200): void {
  response.writeHead(status, { 'Content-Type': `${type}; charset=utf-8`, 'Cache-Control': 'no-store' });
  response.end(content);
}

const files: Record<string, [type: string, file: string]> = {
  '/panel': ['text/html', 'panel/panel.html'],
  '/panel.css': ['text/css', 'panel/panel.css'],
  '/texts': ['text/html', 'panel/texts.html'],
};

/** Everything below `/home`. */
const serve: Connect.NextHandleFunction = async (request, response, next) => {
  const path = new URL(request.url ?? '/', 'http://home').pathname;
  const file = files[path];
  try {
    if (file) reply(response, file[0], readFileSync(join(here, file[1]), 'utf8'));
    else if (path === '/panel.js') reply(response, 'text/javascript', await compile('panel/panel.ts'));
    else if (path === '/bridge.js') {
      const { offset } = homeOf(request).clock;
      reply(response, 'text/javascript', `var homeClockOffset = ${offset};\n${await compile('bridge.ts')}`);
    } else if (path === '/bridge' && request.method === 'POST') {
      // A page that was being left: nobody waits for the answer.
      await carryOut(homeOf(request), { send() {}, hearsDevices: false }, JSON.parse(await text(request)));
      reply(response, 'text/plain', '');
    } else if (path.startsWith('/cloud/')) {
      const { authorization } = request.headers;
      const answer = homeOf(request).cloud.ask(
        path.slice('/cloud'.length),
        authorization,
        await text(request),
      );
      if (!answer.isSilent) reply(response, 'application/xml', answer.xml, answer.status);
    } else {
      const sent = request.method === 'GET' ? '' : await text(request);
      const answer = pullLever(homeOf(request), request.method ?? 'GET', path, sent ? JSON.parse(sent) : {});
      if (answer === undefined) next();
      else reply(response, 'application/json', JSON.stringify(answer));
    }
  } catch (error) {
    reply(response, 'text/plain', String(error), 400);
  }
};

function connect(server: ViteDevServer | PreviewServer): void {
  server.middlewares.use('/home', serve);
  const sockets = new WebSocketServer({ noServer: true });
  server.httpServer?.on('upgrade', (request: IncomingMessage, socket: Duplex, head: Buffer) => {
    if (!/^\/home\/bridge(\?|$)/.test(request.url ?? '')) return;
    sockets.handleUpgrade(request, socket, head, connection => {
      const home = homeOf(request);
      const page = home.phone.open(message => connection.send(JSON.stringify(message)));
      connection.on('message', data => carryOut(home, page, JSON.parse(String(data))));
      connection.on('close', () => home.phone.close(page));
    });
  });
  server.httpServer?.on('close', () => {
    for (const home of homes.values()) home.close();
  });
}

/** Puts the bridge into the pages of the built app, whose files stay as the phone gets them. */
function addBridge(dist: string): Connect.NextHandleFunction {
  return (request, response, next) => {
    const path = decodeURIComponent(new URL(request.url ?? '/', 'http://home').pathname).replace(
      /\/$/,
      '/index.html',
    );
    if (!path.endsWith('.html') || path.includes('..')) return next();
    try {
      reply(
        response,
        'text/html',
        readFileSync(join(dist, path), 'utf8').replace('<head>', `<head>${bridgeTag}`),
      );
    } catch {
      next();
    }
  };
}

/** Mounts the simulated home on the web server that serves the app. It is no part of the build. */
export const home = (): Plugin => ({
  name: 'dalu:home',
  apply: (_config, { command }) => command === 'serve',
  /** The gallery of texts reads the app's modules, so the server compiles it like one of them. */
  resolveId: id => (id === '/home/texts.ts' ? join(here, 'panel/texts.ts') : null),
  transformIndexHtml: {
    order: 'pre',
    // Module tests run on pages of their own, and open a home when they need one.
    handler: () =>
      process.env.VITEST
        ? []
        : [{ tag: 'script', attrs: { src: '/home/bridge.js' }, injectTo: 'head-prepend' }],
  },
  configureServer(server) {
    connect(server);
    const { printUrls } = server;
    server.printUrls = () => {
      const [address] = server.resolvedUrls?.local ?? [];
      if (address) server.config.logger.info(`\n  Open ${address}home/panel\n`);
      else printUrls();
    };
  },
  configurePreviewServer(server) {
    connect(server);
    const { root, build } = server.config;
    server.middlewares.use(addBridge(resolve(root, build.outDir)));
  },
});
