// Measures how long travellers wait on a slow connection, by delaying each answer of the backend.
//   npx node tools/benchWaits.ts [--latency 600] [--verbose] [road …]      for example: … "zone ticket" taxi
// Uses the app that `npm run journeys` has built into dist/. For each press it prints the wait and the answers that had
// to come one after the other; "+" joins parallel ones, --verbose adds all other requests. It fails if there are more
// than waits/answersInARow.ts allows. On a busy machine use a higher latency.
import { setTimeout as wait } from 'node:timers/promises';
import { parseArgs } from 'node:util';
import { type Browser, chromium, type Locator, type Page, type Request } from '@playwright/test';
import { isServicePath } from '../backend/servicePaths.ts';
import { startBackend } from '../backend/startBackend.ts';
import { skipOnboarding } from '../e2e/skipOnboarding.ts';
import playwrightConfig from '../playwright.config.ts';
import { answersInARow } from './waits/answersInARow.ts';
import { otherRoads } from './waits/otherRoads.ts';
import { purchaseRoads } from './waits/purchaseRoads.ts';
import type { Road, Walk } from './waits/walk.ts';

interface Asked {
  name: string;
  start: number;
  end?: number;
}

const LIMIT = 60_000;
const LATENCY = 600;
// As fractions of the latency.
const LOOK = 2.5;
/** An answer this long before an event can have caused it. */
const REACTION = 0.4;
const SIDE_BY_SIDE = 0.1;

interface Options {
  /** Milliseconds before each answer. */
  latency: number;
  isVerbose: boolean;
}

/** Finds the requests that the traveller waited for one after the other, going back from the result to the press. */
function findChain(asked: Asked[], pressed: number, seen: number, latency: number): Asked[][] {
  const chain: Asked[][] = [];
  for (let at = seen; at > pressed; ) {
    // The last answer counts however long it took to render.
    const isDrawn = (start: number) => chain.length === 0 && start > pressed;
    const causes = asked.filter(
      ({ start, end = Number.POSITIVE_INFINITY }) =>
        end <= at && end > pressed && (isDrawn(start) || end > at - latency * REACTION),
    );
    const last = causes.toSorted((a, b) => (b.end ?? 0) - (a.end ?? 0))[0];
    if (!last) break;
    const beside = causes.filter(({ start }) => Math.abs(start - last.start) < latency * SIDE_BY_SIDE);
    chain.unshift(beside);
    at = Math.min(...beside.map(({ start }) => start));
  }
  return chain;
}

/** Playwright's own waiting checks only every half second. */
async function waitUntilSeen(locator: Locator): Promise<void> {
  const end = performance.now() + LIMIT;
  while (!(await locator.first().isVisible())) {
    if (performance.now() > end) throw new Error(`Never seen: ${locator}`);
    await wait(20);
  }
}

/** Records the start and end of each request to the backend. */
function watchRequests(page: Page, asked: Asked[]): void {
  const open = new Map<Request, Asked>();
  page.context().on('request', (request) => {
    const { pathname } = new URL(request.url());
    if (!isServicePath(pathname) || /^\/(log$|location\/tiles\/)/.test(pathname)) return;
    const entry: Asked = { name: `${request.method()} ${pathname}`, start: performance.now() };
    open.set(request, entry);
    asked.push(entry);
  });
  const end = (request: Request) => {
    const entry = open.get(request);
    if (entry) entry.end = performance.now();
  };
  page.context().on('requestfinished', end).on('requestfailed', end);
}

/**
 * Runs one road in a new browser profile with its own backend. Returns every press that took more answers in a row than
 * allowed.
 */
async function walk(
  browser: Browser,
  app: string,
  [name, road]: [string, Road],
  { latency, isVerbose }: Options,
): Promise<string[]> {
  const faults: string[] = [];
  const time = new Date(road.now ?? '2026-12-22T10:00:00Z');
  const backend = await startBackend({ app, now: time });
  backend.world.timeToIssue = 0; // issuing a ticket takes no time, as nobody waits for an answer then
  const context = await browser.newContext({
    baseURL: backend.address,
    viewport: { width: 390, height: 844 },
    locale: 'nb-NO',
    ...(road.position && { geolocation: road.position, permissions: ['geolocation'] }),
  });
  await context.clock.install({ time });
  await skipOnboarding(context);
  const page = await context.newPage();
  page.setDefaultTimeout(60_000);
  const asked: Asked[] = [];
  watchRequests(page, asked);
  const look = () => page.waitForTimeout(LOOK * latency);
  const measure: Walk['measure'] = async (what, press, ...seen) => {
    const pressed = performance.now();
    await press();
    for (const one of seen) await waitUntilSeen(one);
    const shown = performance.now();
    const chain = findChain(asked, pressed, shown, latency);
    console.log(`  ${what}: ${(shown - pressed).toFixed(0)} ms, ${chain.length} in a row`);
    const steps = chain.map((step) => step.map((request) => request.name).join(' + '));
    for (const step of steps) console.log(`      ${step}`);
    const limit = answersInARow[name]?.[what] ?? 0;
    if (chain.length > limit)
      faults.push(`${name}, ${what}: ${chain.length} answers in a row, at most ${limit}: ${steps.join(', then ')}`);
    if (!isVerbose) return;
    for (const { name: request, start, end } of asked)
      if (start < shown && (end ?? shown) > pressed)
        console.log(`        ${(start - pressed).toFixed(0)} to ${end ? (end - pressed).toFixed(0) : '…'} ${request}`);
  };
  try {
    await road.prepare?.({ page, backend, measure, look });
    // Only delays the backend: on a phone the app's files are installed.
    await context.route(
      ({ pathname }) => isServicePath(pathname),
      async (route) => {
        await wait(latency);
        await route.continue().catch(() => {}); // the page may be closed
      },
    );
    await road.walk({ page, backend, measure, look });
  } catch (error) {
    faults.push(`${name} ended early: ${error}`);
  }
  await context.close();
  await backend.stop();
  return faults;
}

/** Runs all roads, or those with the given names, with the app built in the given folder. */
export async function benchWaits(
  browser: Browser,
  app: string,
  names: string[] = [],
  options: Options = { latency: LATENCY, isVerbose: false },
): Promise<void> {
  const faults: string[] = [];
  for (const road of Object.entries({ ...otherRoads, ...purchaseRoads })) {
    if (names.length > 0 && !names.includes(road[0])) continue;
    console.log(`\n${road[0]}`);
    faults.push(...(await walk(browser, app, road, options)));
  }
  if (faults.length === 0) return;
  console.log(['', 'Travellers wait longer than they should:', ...faults].join('\n'));
  process.exitCode = 1;
}

if (import.meta.main) {
  const { values, positionals } = parseArgs({
    options: { latency: { type: 'string', default: String(LATENCY) }, verbose: { type: 'boolean', default: false } },
    allowPositionals: true,
  });
  const browser = await chromium.launch(playwrightConfig.use?.launchOptions);
  await benchWaits(browser, 'dist', positionals, { latency: Number(values.latency), isVerbose: values.verbose });
  await browser.close();
}
