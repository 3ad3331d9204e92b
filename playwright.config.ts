import { execSync } from 'node:child_process';
import { defineConfig } from '@playwright/test';

const browser = execSync('command -v chromium || command -v google-chrome || true', { encoding: 'utf8' }).trim();

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  // Slow machines may take longer over a step.
  timeout: 90_000,
  expect: { timeout: 15_000 },
  forbidOnly: Boolean(process.env.CI),
  use: {
    viewport: { width: 390, height: 844 },
    locale: 'nb-NO',
    launchOptions: { executablePath: browser || undefined },
  },
});
