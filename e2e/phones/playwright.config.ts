import { defineConfig } from '@playwright/test';
import type { System } from './specs.ts';

/** Tests of the app as phones run it, on both systems and without a browser. */
export default defineConfig<{ system: System }>({
  fullyParallel: true,
  workers: '75%',
  timeout: 300_000,
  forbidOnly: Boolean(process.env.CI),
  retries: process.env.CI ? 1 : 0,
  projects: [
    { name: 'Android', use: { system: 'android' } },
    { name: 'iOS', use: { system: 'ios' }, testIgnore: '*.android.test.ts' },
  ],
});
