import { execSync } from 'node:child_process';
import { defineConfig } from '@playwright/test';

// The headless shell can't show itself. Workers learn from their environment what the command said.
process.env.SHOWS_BROWSER ??= String(process.argv.some((word) => ['--headed', '--debug', '--ui'].includes(word)));
const browsers = ['chromium-headless-shell', 'chromium', 'google-chrome'].slice(
  Number(process.env.SHOWS_BROWSER === 'true'),
);
const find = browsers.map((name) => `command -v ${name}`).join(' || ');
const browser = execSync(`${find} || true`, { encoding: 'utf8' }).trim();

export default defineConfig({
  testDir: 'e2e',
  testIgnore: 'phones/**', // without a browser: npm run phones
  fullyParallel: true,
  workers: '75%',
  // Limits for what hangs, not for what is slow: a busy machine takes many times as long over a step.
  timeout: 300_000,
  expect: { timeout: 45_000 },
  // Where everything hangs, the first few say why.
  maxFailures: process.env.CI ? 10 : 0,
  forbidOnly: Boolean(process.env.CI),
  // A journey that only passes the second time is listed as flaky: look into it.
  retries: process.env.CI ? 1 : 0,
  use: {
    // What isn't there to be pressed is named soon, and not at the journey's own limit.
    actionTimeout: 60_000,
    viewport: { width: 390, height: 844 },
    locale: 'nb-NO',
    // Journeys are short: to compile anew what ran often costs an eighth more than it saves.
    launchOptions: { executablePath: browser || undefined, args: ['--js-flags=--no-opt --no-maglev'] },
  },
});
