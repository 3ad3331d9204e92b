import { execSync } from 'node:child_process';
import { defineConfig } from '@playwright/test';

// The headless shell can't open a window. Worker processes read from the environment whether one was asked for.
process.env.SHOWS_BROWSER ??= String(process.argv.some((word) => ['--headed', '--debug', '--ui'].includes(word)));
const browsers = ['chromium-headless-shell', 'chromium', 'google-chrome'].slice(
  Number(process.env.SHOWS_BROWSER === 'true'),
);
const find = browsers.map((name) => `command -v ${name}`).join(' || ');
const browser = execSync(`${find} || true`, { encoding: 'utf8' }).trim();

export default defineConfig({
  testDir: 'e2e',
  testIgnore: 'e2e/phones/**', // without a browser: npm run phones
  fullyParallel: true,
  workers: '75%',
  // Only limits for what hangs: a busy machine can take many times as long for a step.
  timeout: 300_000,
  expect: { timeout: 45_000 },
  // If everything hangs, the first few failures say why.
  maxFailures: process.env.CI ? 10 : 0,
  forbidOnly: Boolean(process.env.CI),
  // A journey that only passes the second time is listed as flaky: look into it.
  retries: process.env.CI ? 1 : 0,
  use: {
    // Reports a missing button soon, not only at the test's own limit.
    actionTimeout: 60_000,
    viewport: { width: 390, height: 844 },
    locale: 'nb-NO',
    // Turns off the optimising compilers: for short tests they cost an eighth more time than they save.
    launchOptions: { executablePath: browser || undefined, args: ['--js-flags=--no-opt --no-maglev'] },
  },
});
