import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/install.mjs';

const port = Number(process.env.PORT) || 5180;
/** Set it to test an app that is already being served. */
const served = process.env.APP_URL;

/** Flows through the whole built app, each with a simulated home of its own. */
export default defineConfig({
  testDir: 'test',
  testMatch: '**/*.spec.ts',
  fullyParallel: true,
  // Flows wait out the app's real delays, also on a busy machine.
  timeout: 90_000,
  expect: { timeout: 10_000 },
  reporter: [['list']],
  forbidOnly: Boolean(process.env.CI),
  retries: process.env.CI ? 1 : 0,
  use: {
    baseURL: served ?? `http://127.0.0.1:${port}`,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    launchOptions: { executablePath: findChromium() },
  },
  webServer: served
    ? undefined
    : {
        command: 'npx vite preview',
        cwd: import.meta.dirname,
        env: { PORT: String(port) },
        url: `http://127.0.0.1:${port}/home`,
        stdout: 'ignore',
        // So that it can clear its homes' files away.
        gracefulShutdown: { signal: 'SIGTERM', timeout: 5000 },
      },
});
