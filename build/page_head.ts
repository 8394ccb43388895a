import type { Plugin } from 'vite';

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
        { tag: 'title', children: 'Dalu' },
        tag('link', { rel: 'icon', href: `${root}img/icon.svg` }),
        tag('link', { rel: 'stylesheet', href: `${root}css/dalu.css` }),
      ];
    },
  },
});
