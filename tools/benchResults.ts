// Measures the results of a journey search in Chromium: see bench.ts.
import type { Browser, BrowserContext, Page } from '@playwright/test';

const WANTED_RESULTS = 100;
const CARDS = '[role=button][aria-label*="Reisetid"]';
const SCREEN = { width: 390, height: 844 };

interface Answers {
  /** When the answer to the first search was there. */
  first?: number;
  ids: Set<string>;
}

declare global {
  interface Window {
    answers: Answers;
  }
}

/** Notes, in the page, when searches are answered and with which journeys. */
function watchAnswers(): void {
  const answers: Answers = { ids: new Set() };
  window.answers = answers;
  const { fetch } = window;
  window.fetch = async (...request) => {
    const response = await fetch(...request);
    const body = String(request[1]?.body);
    if (!body.includes('FIND_JOURNEY_') || body.includes('NON_RIDE')) return response;
    const { suggestions } = await response.clone().json();
    for (const { id } of suggestions) answers.ids.add(id);
    answers.first ??= performance.now();
    return response;
  };
}

async function search(context: BrowserContext, address: string): Promise<Page> {
  const page = await context.newPage();
  await page.addInitScript(watchAnswers);
  await page.goto(address);
  await page.getByLabel('Reise fra').click();
  for (const [field, name] of [
    ['Reise fra', 'Drammen stasjon'],
    ['Reise til', 'Asker'],
  ] as const) {
    await page.getByLabel(field).fill(name);
    await page.getByRole('button', { name: `${name}. ` }).first().click();
  }
  return page;
}

/** Milliseconds from the backend's answer until the first journeys are drawn. */
export async function measureFirstResults(browser: Browser, address: string): Promise<number> {
  const context = await browser.newContext({ viewport: SCREEN, locale: 'nb-NO' });
  const page = await search(context, address);
  const time = await page.evaluate(
    (cards) =>
      new Promise<number>((resolve) => {
        const look = () =>
          document.querySelector(cards)
            ? resolve(performance.now() - (window.answers.first ?? Number.NaN))
            : requestAnimationFrame(look);
        look();
      }),
    CARDS,
  );
  await context.close();
  return time;
}

const loadResults = async (page: Page) => {
  await page.locator(CARDS).first().waitFor();
  const count = () => page.evaluate(() => window.answers.ids.size);
  while ((await count()) < WANTED_RESULTS) {
    const before = await count();
    await page.getByRole('button', { name: 'Vis flere avganger' }).click();
    await page.waitForFunction((known) => window.answers.ids.size > known, before);
  }
};

interface TraceEvent {
  name: string;
  ph: string;
  pid: number;
  tid: number;
  dur?: number;
  args?: { name?: string };
}

/** The longest task of the page's own thread, in milliseconds. */
function getLongestTask(trace: Buffer): number {
  const { traceEvents } = JSON.parse(trace.toString()) as { traceEvents: TraceEvent[] };
  const threads = traceEvents.filter(({ name, args }) => name === 'thread_name' && args?.name === 'CrRendererMain');
  const tasks = traceEvents.filter(
    ({ name, pid, tid }) => name.endsWith('RunTask') && threads.some((thread) => thread.pid === pid && thread.tid === tid),
  );
  return Math.max(...tasks.map(({ dur = 0 }) => dur / 1000));
}

/** Scrolls through a hundred journeys and back. */
export async function measureScrolling(browser: Browser, address: string): Promise<number> {
  const context = await browser.newContext({ viewport: SCREEN, locale: 'nb-NO' });
  const page = await search(context, address);
  await loadResults(page);
  await page.waitForTimeout(1000);
  await page.mouse.move(SCREEN.width / 2, SCREEN.height / 2);
  await browser.startTracing(page, { categories: ['toplevel', 'disabled-by-default-devtools.timeline','devtools.timeline'] });
  for (const step of [-400, 400]) {
    for (let at = 0; at < 60; at += 1) {
      await page.mouse.wheel(0, step);
      await page.waitForTimeout(16);
    }
  }
  await page.waitForTimeout(500);
  const trace = await browser.stopTracing();
  await context.close();
  (globalThis as any).lastTrace = trace;
  return getLongestTask(trace);
}
