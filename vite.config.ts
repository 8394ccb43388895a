import { relative } from 'node:path';
import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { chunks, treeshake } from './build/chunks.ts';
import { pageHead } from './build/page_head.ts';
import { findPages } from './build/pages.ts';
import { pictures } from './build/pictures.ts';
import { templates } from './build/templates.ts';
import { home } from './home/plugin.ts';
import { findChromium } from './scripts/install.mjs';

const port = Number(process.env.PORT) || 5173;

export default defineConfig({
  root: 'www',
  base: './',
  // A missing file is a 404, and not the start page.
  appType: 'mpa',
  cacheDir: `../node_modules/.vite/${port}`,
  define: { 'import.meta.env.PAGES': JSON.stringify(findPages('www').map(page => relative('www', page))) },
  plugins: [templates(), pictures(), pageHead(), home()],
  // Loaded with the first widget that needs them, which would make the development server start over.
  optimizeDeps: {
    include: [
      'backbone',
      'eventemitter2',
      'fast-check',
      'handlebars/runtime',
      'i18next',
      'idb-keyval',
      'jquery',
      'js-md5',
      'lit',
      'lit/directives/style-map.js',
      'lit/directives/keyed.js',
      'lit/directives/live.js',
      'lit/directives/repeat.js',
      'pouchdb-browser',
      'underscore',
    ],
  },
  server: { port, strictPort: true, host: '127.0.0.1' },
  preview: {
    port,
    strictPort: true,
    host: '127.0.0.1',
    // A phone has the app's files at hand, and asks nobody whether they are still the same.
    headers: { 'Cache-Control': 'max-age=600' },
  },
  build: {
    outDir: '../dist',
    emptyOutDir: true,
    target: 'es2022',
    // One more file for every page, and only for browsers that can't run the app anyway.
    modulePreload: { polyfill: false },
    // Of the libraries that the phone gets.
    license: { fileName: 'licences.md' },
    rollupOptions: {
      input: findPages('www'),
      treeshake,
      // The list's page has widgets at hand that other pages load when they need them.
      checks: { ineffectiveDynamicImport: false },
      output: { codeSplitting: chunks },
    },
  },
  test: {
    // A busy machine's browser takes its time to start. A project's own setting for this isn't read.
    browser: { connectTimeout: 240_000 },
    retry: process.env.CI ? 1 : 0,
    projects: [
      { extends: true, test: { name: 'home', dir: 'home', include: ['**/*.test.ts'], environment: 'node' } },
      {
        extends: true,
        test: { name: 'walks', dir: 'test/walks', include: ['**/*.test.ts'], environment: 'node' },
      },
      {
        extends: true,
        test: {
          name: 'app',
          dir: 'www',
          include: ['**/*.test.ts'],
          setupFiles: `${import.meta.dirname}/test/fresh_storage.ts`,
          // A busy machine needs longer, and a test that hangs still ends.
          testTimeout: 60_000,
          expect: { poll: { timeout: 10_000 } },
          browser: {
            enabled: true,
            // A port of its own, so that several runs can go on side by side.
            api: { port: 20_000 + (process.pid % 20_000), strictPort: true },
            headless: true,
            screenshotFailures: false,
            viewport: { width: 390, height: 844 },
            provider: playwright({ launchOptions: { executablePath: findChromium() } }),
            instances: [{ browser: 'chromium' }],
          },
        },
      },
    ],
  },
});
