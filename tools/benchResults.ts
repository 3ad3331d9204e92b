// Measures the results of a journey search in Chromium. Part of bench.ts.
import type { Browser, Page } from '@playwright/test';
import type { Backend } from '../backend/startBackend.ts';
import { skipOnboarding } from '../e2e/skipOnboarding.ts';
import { compareWithEmptyApp, type EmptyApp, getFastest } from './compareWithEmptyApp.ts';
import { measurePress } from './measurePress.ts';

const RESULTS = 100;
const ROUNDS = 9;
const SCREEN = { width: 390, height: 844 };
const CARDS = '[role=button][aria-label*="Reisetid"]';

interface Answers {
  /** When the first search was answered. */
  first?: number;
  count: number;
  ids: Set<string>;
}

declare global {
  interface Window {
    answers: Answers;
  }
}

/** Runs in the page: records when searches are answered and with which journeys. */
function watchAnswers(): void {
  const answers: Answers = { count: 0, ids: new Set() };
  window.answers = answers;
  const { fetch } = window;
  window.fetch = async (...request) => {
    const response = await fetch(...request);
    const body = String(request[1]?.body);
    if (!body.includes('FIND_JOURNEY_') || body.includes('NON_RIDE')) return response;
    const { suggestions } = await response.clone().json();
    for (const { id } of suggestions) answers.ids.add(id);
    answers.count += 1;
    answers.first ??= performance.now();
    return response;
  };
}

/** Searches in a new browser profile and measures from the moment when the answer is awaited. */
async function withSearch<Result>(browser: Browser, address: string, measure: (page: Page) => Promise<Result>) {
  const context = await browser.newContext({ viewport: SCREEN, locale: 'nb-NO' });
  await skipOnboarding(context);
  const page = await context.newPage();
  await page.addInitScript(watchAnswers);
  await page.goto(address);
  await page.getByLabel('Reise fra').click();
  for (const [field, name] of [
    ['Reise fra', 'Drammen stasjon'],
    ['Reise til', 'Asker'],
  ] as const) {
    await page.getByLabel(field).fill(name);
    await page.getByRole('button', { name: `${name}. ` }).click();
  }
  const result = await measure(page);
  await context.close();
  return result;
}

/** Presses the button without scrolling to it, and waits until the new results are rendered. */
async function loadPage(page: Page, button: string): Promise<void> {
  const known = await page.evaluate(() => window.answers.count);
  await page.getByRole('button', { name: button }).dispatchEvent('click');
  await page.waitForFunction((before) => window.answers.count > before, known);
  await page.waitForTimeout(100);
}

async function loadResults(page: Page): Promise<void> {
  await page.locator(CARDS).first().waitFor();
  while ((await page.evaluate(() => window.answers.ids.size)) < RESULTS) await loadPage(page, 'Vis flere avganger');
  await page.waitForTimeout(500);
  await page.mouse.move(SCREEN.width / 2, SCREEN.height / 2);
}

async function scroll(page: Page, step: number): Promise<void> {
  for (let at = 0; at < 60; at += 1) {
    await page.mouse.wheel(0, step);
    await page.waitForTimeout(16);
  }
  await page.waitForTimeout(200);
}

/** Milliseconds from the backend's answer until the first journeys are drawn. */
const measureFirstResults = (page: Page) =>
  page.evaluate(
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

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  dur?: number;
  args?: { name?: string };
}

/** The longest task on the page's main thread, in milliseconds, while the list is scrolled up and down. */
async function measureScrolling(page: Page, browser: Browser): Promise<number> {
  await browser.startTracing(page, { categories: ['toplevel'] });
  await scroll(page, -400);
  await scroll(page, 400);
  const trace = await browser.stopTracing();
  const { traceEvents }: { traceEvents: TraceEvent[] } = JSON.parse(trace.toString());
  const threadOf = ({ pid, tid }: TraceEvent) => `${pid} ${tid}`;
  const threads = new Set(traceEvents.filter(({ args }) => args?.name === 'CrRendererMain').map(threadOf));
  const tasks = traceEvents.filter((event) => event.name.endsWith('RunTask') && threads.has(threadOf(event)));
  return Math.max(...tasks.map(({ dur = 0 }) => dur / 1000));
}

/** The most that a visible journey moves, in pixels, while new ones are added below and above it. */
async function measureShift(page: Page): Promise<number> {
  let farthest = 0;
  for (const [button, step] of [
    ['Vis flere avganger', 400],
    ['Tidligere', -400],
    ['Tidligere', 0],
  ] as const) {
    await scroll(page, step);
    const shift = page.evaluate(
      ([cards, height]) =>
        new Promise<number>((resolve) => {
          const find = (label?: string | null) =>
            [...document.querySelectorAll(cards)].find((card) =>
              label ? card.getAttribute('aria-label') === label : card.getBoundingClientRect().top > height / 2,
            );
          const label = find()?.getAttribute('aria-label');
          const getTop = () => find(label)?.getBoundingClientRect().top ?? Number.POSITIVE_INFINITY;
          const [top, end] = [getTop(), performance.now() + 1000];
          let shift = 0;
          const look = () => {
            shift = Math.max(shift, Math.abs(getTop() - top));
            if (performance.now() < end) requestAnimationFrame(look);
            else resolve(shift);
          };
          look();
        }),
      [CARDS, SCREEN.height] as const,
    );
    await loadPage(page, button);
    farthest = Math.max(farthest, await shift);
  }
  return farthest;
}

async function repeat(measure: () => Promise<number>): Promise<number> {
  const values: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) values.push(await measure());
  return getFastest(values);
}

export async function benchResults(browser: Browser, { address }: Backend, emptyApp: EmptyApp): Promise<void> {
  const first = await repeat(() => withSearch(browser, address, measureFirstResults));
  console.log(`First journeys after the backend's answer: ${compareWithEmptyApp(first, emptyApp, 'start', 0.4)}`);
  const details = await repeat(() =>
    withSearch(browser, address, (page) => measurePress(page, CARDS, '[aria-label="Se reisen i kart"]')),
  );
  console.log(
    `A journey’s details on a processor four times slower: ${compareWithEmptyApp(details, emptyApp, 'press', 7)}`,
  );
  await withSearch(browser, address, async (page) => {
    await loadResults(page);
    const longest = await repeat(() => measureScrolling(page, browser));
    const task = compareWithEmptyApp(longest, emptyApp, 'start', 0.2);
    console.log(`Longest task while ${RESULTS} journeys are scrolled: ${task}`);
    console.log(`A new page of journeys moves those in view by ${await measureShift(page)} pixels, at most 0`);
  });
}
