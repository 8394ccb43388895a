import { defineConfig } from '@playwright/test';
import tests from '../playwright.config.ts';

/** Measurements of the built app, one at a time. */
export default defineConfig(tests, {
  testDir: import.meta.dirname,
  workers: 1,
  fullyParallel: false,
  timeout: 120_000,
});
