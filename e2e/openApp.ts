import AxeBuilder from '@axe-core/playwright';
import { type Browser, test as base, expect, type Page } from '@playwright/test';
import { type Backend, startBackend } from '../backend/startBackend.ts';
import { expectAnswered, expectWhatAlwaysHolds } from './expectWhatAlwaysHolds.ts';
import { findBrokenWords, findLostFocus, findMisnamed, findTooWide, notePresses } from './findBarriers.ts';
import { reportLooseTexts } from './reportLooseTexts.ts';
import { recordLastSnapshot, recordSnapshots } from './screenSnapshots.ts';
import { skipOnboarding } from './skipOnboarding.ts';
import { storeLogin } from './storeLogin.ts';

/**
 * Every test has its own backend, which also serves the built app, and fails on any error in the console. Browser and
 * backend start at the same time, whatever the machine's clock says.
 */
export const test = base.extend<{ backend: Backend; now: string; isNewPhone: boolean }>({
  now: ['2026-12-22T10:00:00Z', { option: true }],
  isNewPhone: [false, { option: true }],
  backend: async ({ now }, use) => {
    const backend = await startBackend({ app: 'dist', now: new Date(now) });
    await use(backend);
    await backend.stop();
    expectWhatAlwaysHolds(backend);
  },
  context: async ({ context, backend, now, isNewPhone }, use) => {
    await context.clock.install({ time: new Date(now) });
    await notePresses(context);
    await recordSnapshots(context, backend);
    await reportLooseTexts(context);
    if (!isNewPhone) await skipOnboarding(context);
    await use(context);
    await recordLastSnapshot(context, backend, () => expectAnswered(backend));
  },
  baseURL: ({ backend }, use) => use(backend.address),
  page: async ({ page }, use) => {
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(String(error)));
    page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
    await use(page);
    expect(errors).toEqual([]);
  },
});

/** For tests with a failing backend: browsers report every failed request as an error. */
export const testWithFailures = test.extend({ page: async ({ context }, use) => use(await context.newPage()) });

export { expect };

/**
 * Checks that the screen is accessible: no serious fault in roles, states, labels or contrast, and none of the problems
 * in `findBarriers.ts`. Waits for a screen that is still opening.
 */
export async function expectAccessible(page: Page, ignoredRules: string[] = []): Promise<void> {
  // The title takes the focus once the screen has opened. The slower checks then run only once.
  const hasArrived = async () => expect(await findLostFocus(page)).toEqual([]);
  await expect(hasArrived)
    .toPass({ timeout: 5_000 })
    .catch(() => {});
  await expect(async () => {
    // This rule treats a card's texts as one, and soft hyphens as letters.
    const rules = [...ignoredRules, 'label-content-name-mismatch'];
    const { violations } = await new AxeBuilder({ page }).disableRules(rules).analyze();
    const faults = violations.filter(({ impact }) => impact === 'serious' || impact === 'critical');
    expect([
      ...faults.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`)),
      ...(await findLostFocus(page)),
      ...(await findMisnamed(page)),
      ...(await findBrokenWords(page)),
      ...(await findTooWide(page)),
    ]).toEqual([]);
  }).toPass({ timeout: 90_000 });
}

/** Finds visible text only, without the screen reader's announcements, which are on the page for a moment. */
export const seenText = (page: Page, text: string) => page.locator('#root').getByText(text);

export const tab = (page: Page, name: string) => page.getByRole('tab', { name });

export async function openMenu(page: Page): Promise<void> {
  await tab(page, 'Hjem').click();
  await page.getByRole('button', { name: 'Meny', exact: true }).click();
}

/** Another phone in the same test, whose owner also knows the app. Close its context at the end. */
export async function openOtherPhone(browser: Browser, backend: Backend): Promise<Page> {
  const context = await browser.newContext();
  await context.clock.install({ time: backend.world.now() });
  await notePresses(context);
  await recordSnapshots(context, backend);
  await skipOnboarding(context);
  return context.newPage();
}

/** Closes the app. The page keeps its address and storage. */
export async function closeApp(page: Page): Promise<void> {
  // Opens a file from the same address. Retries, as the app may still be navigating back, which aborts the load.
  await expect(() => page.goto('/metadata.json', { timeout: 20_000 })).toPass();
  await expect.poll(() => page.evaluate(isDatabaseFree)).toBe(true);
}

/** Restarts the app, as after it was closed on a phone. */
export async function restart(page: Page): Promise<void> {
  await closeApp(page);
  await page.goto('/');
}

/** Whether the closed app has released its database. Until then the next run can't open it. */
async function isDatabaseFree(): Promise<boolean> {
  const tryAll = async (folder: FileSystemDirectoryHandle): Promise<void> => {
    for await (const entry of folder.values()) {
      if (entry.kind === 'directory') await tryAll(entry as FileSystemDirectoryHandle);
      else await (await (entry as FileSystemFileHandle).createWritable({ keepExistingData: true })).abort();
    }
  };
  return tryAll(await navigator.storage.getDirectory()).then(
    () => true,
    () => false,
  );
}

/** Waits until the app has stored what it has just received. Page and database take turns, however slow each is. */
export async function waitUntilStored(page: Page): Promise<void> {
  for (let turn = 0; turn < 20; turn += 1) {
    await page.evaluate(() => new Promise((resolve) => setTimeout(resolve)));
    await Promise.all(
      page.workers().map((worker) => worker.evaluate(() => new Promise((resolve) => setTimeout(resolve)))),
    );
  }
}

/** Puts the app in the background and brings it back. */
export async function comeBack(page: Page): Promise<void> {
  for (const state of ['hidden', 'visible'])
    await page.evaluate((visibilityState) => {
      Object.defineProperty(document, 'visibilityState', { value: visibilityState, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
}

/** Returns to the app later, when the login has expired. */
export async function returnLater(page: Page, { world }: Backend): Promise<void> {
  world.refreshTokens.clear();
  await page.clock.fastForward(1000 * world.tokenLifetime);
  await comeBack(page);
}

export async function openLogin(page: Page): Promise<void> {
  await openMenu(page);
  await page.getByRole('button', { name: 'Logg inn', exact: true }).click();
}

/** Signs in on the identity provider's page, which `press` opens in a new window. */
export async function signIn(page: Page, press: () => Promise<void>, name = 'kari'): Promise<void> {
  const opened = page.waitForEvent('popup');
  await press();
  const window = await opened;
  await window.locator('input[type=email]').fill(`${name}@example.com`);
  await window.locator('input[type=password]').fill(`${name}1234`);
  const closed = window.waitForEvent('close');
  await window.locator('form button').click();
  await closed;
}

/** Opens an address of the app for a user who signed in earlier. */
export async function openSignedIn(page: Page, address: string, name = 'kari'): Promise<void> {
  await closeApp(page);
  await storeLogin(page, name);
  await page.goto(address);
}

/** Starts the app on the search tab for a user who signed in earlier. */
export async function startSignedIn(page: Page, name?: string): Promise<void> {
  await openSignedIn(page, '/', name);
  // A slow phone starts at home, since it doesn't know yet whether there is a ticket.
  await tab(page, 'Søk og kjøp').click();
}

export async function startOnHomeTab(page: Page, name?: string): Promise<void> {
  await openSignedIn(page, '/', name);
  await tab(page, 'Hjem').click();
  // Pressing the active tab closes the screens above its first one, but only a frame later. Wait, so that it doesn't
  // close the next one.
  await page.evaluate(() => new Promise(requestAnimationFrame));
}
