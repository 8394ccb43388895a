import { readFileSync } from 'node:fs';
import type { IncomingMessage } from 'node:http';
import { join, resolve } from 'node:path';
import type { Duplex } from 'node:stream';
import type { Connect, Plugin, PreviewServer, ViteDevServer } from 'vite';
import { WebSocketServer } from 'ws';
import { closeHomes, homeOf } from './server/homes.ts';
import { isOwn } from './server/origin.ts';
import { reply, serve } from './server/requests.ts';
import { attend } from './server/socket.ts';

const bridgeTag = '<script src="/home/bridge.js"></script>';

function isWellFormed(address = ''): boolean {
  try {
    decodeURIComponent(address.replace(/\?.*/, ''));
    return true;
  } catch {
    return false;
  }
}

function connect({ middlewares, httpServer, config }: ViteDevServer | PreviewServer): void {
  const { allowedHosts } = config.server;
  // A malformed address would end Vite's own server.
  middlewares.use((request, response, next) => {
    if (isWellFormed(request.url)) next();
    else reply(response, 'text/plain', 'This is no address.', 400);
  });
  middlewares.use('/home', (request, response, next) => {
    if (isOwn(request, allowedHosts)) serve(request, response, next);
    else reply(response, 'text/plain', 'The simulated home answers its own pages only.', 403);
  });
  const sockets = new WebSocketServer({
    noServer: true,
    verifyClient: ({ req }, decide) => decide(isOwn(req, allowedHosts), 403),
  });
  httpServer?.on('upgrade', (request: IncomingMessage, socket: Duplex, head: Buffer) => {
    if (/^\/home\/bridge(\?|$)/.test(request.url ?? ''))
      sockets.handleUpgrade(request, socket, head, connection => attend(homeOf(request), connection));
  });
  httpServer?.on('close', closeHomes);
  // Ctrl+C ends the process without closing its server, and the homes' files would stay.
  process.prependOnceListener('SIGINT', () => {
    closeHomes();
    if (!process.listenerCount('SIGINT')) process.kill(process.pid, 'SIGINT');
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
