// Measures how long travellers wait, compared with a reference on the same machine or a limit: npm run bench
import { spawnSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Browser, chromium } from '@playwright/test';
import { type Backend, startBackend } from '../backend/startBackend.ts';
import { skipOnboarding } from '../e2e/skipOnboarding.ts';
import playwrightConfig from '../playwright.config.ts';
import { benchResults } from './benchResults.ts';
import { benchTicket } from './benchTicket.ts';
import { benchWaits } from './benchWaits.ts';
import { compareWithEmptyApp, type EmptyApp, getFastest } from './compareWithEmptyApp.ts';
import { measurePress } from './measurePress.ts';

const ROUNDS = 15;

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
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
  });
  await skipOnboarding(context);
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

async function measureEmptyPress(browser: Browser, address: string): Promise<number> {
  const page = await browser.newPage();
  await page.goto(address);
  const time = await measurePress(page, '[role=tab][href$=Two]', '[href$=Two][aria-selected=true]');
  await page.close();
  return time;
}

async function benchStart(browser: Browser, { address }: Backend): Promise<EmptyApp> {
  const app = join(folder, 'empty');
  build('tools/emptyApp', app);
  const empty = await startBackend({ app });
  const times = { real: [] as number[], empty: [] as number[], press: [] as number[] };
  for (let round = 0; round < ROUNDS; round += 1) {
    times.real.push(await measureStart(browser, address));
    times.empty.push(await measureStart(browser, empty.address));
  }
  for (let round = 0; round < ROUNDS; round += 1) times.press.push(await measureEmptyPress(browser, empty.address));
  await empty.stop();
  const emptyApp = { start: getFastest(times.empty), press: getFastest(times.press) };
  console.log(
    `Start to the first usable screen: ${compareWithEmptyApp(getFastest(times.real), emptyApp, 'start', 1.7)}`,
  );
  return emptyApp;
}

/** The size of everything that a browser has to load before it can render anything. */
async function benchSize({ address }: Backend): Promise<void> {
  const page = await (await fetch(address)).text();
  const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, path = '']) => fetch(new URL(path, address)));
  const sizes = await Promise.all(scripts.map(async (script) => (await (await script).arrayBuffer()).byteLength));
  const total = sizes.reduce((sum, size) => sum + size, 0);
  console.log(`First files: ${(total / 1e6).toFixed(2)} MB, at most 2.60`);
}

try {
  const app = join(folder, 'real');
  build('.', app);
  const backend = await startBackend({ app });
  const browser = await chromium.launch(playwrightConfig.use?.launchOptions);
  await benchSize(backend);
  const emptyApp = await benchStart(browser, backend);
  await benchTicket(browser, backend, emptyApp);
  await benchResults(browser, backend, emptyApp);
  await benchWaits(browser, app);
  await browser.close();
  await backend.stop();
} finally {
  rmSync(folder, { recursive: true });
}
if (spawnSync('node', ['tools/benchDecoding.ts'], { stdio: 'inherit' }).status !== 0) process.exitCode = 1;
