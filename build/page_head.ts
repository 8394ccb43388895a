import type { Plugin } from 'vite';

/** The shell says this once, maybe while the page's modules or its texts are still loading. */
const catchDeviceReady = `window.deviceReady = new Promise(ready => document.addEventListener('deviceready', ready));`;

/** What the head of every page begins with, so that a page only names what is its own. */
export const pageHead = (): Plugin => ({
  name: 'dalu:page-head',
  transformIndexHtml: {
    order: 'pre',
    handler(_html, { path }) {
      const root = '../'.repeat(path.split('/').length - 2) || './';
      const tag = (name: string, attrs: Record<string, string>) => ({ tag: name, attrs });
      return [
        tag('meta', { charset: 'utf-8' }),
        tag('meta', {
          name: 'viewport',
          content: 'width=device-width, initial-scale=1, viewport-fit=cover',
        }),
        { tag: 'script', children: catchDeviceReady },
        { tag: 'title', children: 'Dalu' },
        tag('link', { rel: 'icon', href: `${root}img/icon.svg` }),
        tag('link', { rel: 'stylesheet', href: `${root}css/dalu.css` }),
      ];
    },
  },
});
