// Measures what the traveller waits for, always against something on the same machine: npm run bench
import { spawnSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Browser, chromium } from '@playwright/test';
import { startBackend } from '../backend/startBackend.ts';
import playwrightConfig from '../playwright.config.ts';

const ROUNDS = 15;
const median = (numbers: number[]) => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)] ?? Number.NaN;

const folder = mkdtempSync(join(tmpdir(), 'bench-'));
const build = (project: string, output: string) => {
  const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
  const { status, stderr } = spawnSync('expo', ['export', '--platform', 'web', '--output-dir', output], {
    cwd: project,
    env,
    encoding: 'utf8',
  });
  if (status !== 0) throw new Error(stderr);
};

/** Milliseconds from opening the page until its tabs can be used, in a new browser profile. */
async function measureStart(browser: Browser, address: string): Promise<number> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.goto(address, { waitUntil: 'commit' });
  const time = await page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        const look = () =>
          document.querySelector('[role=tab]') ? resolve(performance.now()) : requestAnimationFrame(look);
        look();
      }),
  );
  await context.close();
  return time;
}

async function benchStart(): Promise<void> {
  const apps = { real: join(folder, 'real'), empty: join(folder, 'empty') };
  build('.', apps.real);
  build('tools/emptyApp', apps.empty);
  const real = await startBackend({ app: apps.real });
  const empty = await startBackend({ app: apps.empty });
  const browser = await chromium.launch(playwrightConfig.use?.launchOptions);
  const times = { real: [] as number[], empty: [] as number[] };
  for (let round = 0; round < ROUNDS; round += 1) {
    times.real.push(await measureStart(browser, real.address));
    times.empty.push(await measureStart(browser, empty.address));
  }
  await browser.close();
  await Promise.all([real.stop(), empty.stop()]);
  const [ours, theirs] = [median(times.real), median(times.empty)];
  console.log(
    `Start to the first usable screen: ${ours.toFixed(0)} ms, ${(ours / theirs).toFixed(2)} times an empty app`,
  );
}

try {
  await benchStart();
} finally {
  rmSync(folder, { recursive: true });
}
spawnSync('node', ['tools/benchDecoding.ts'], { stdio: 'inherit' });
