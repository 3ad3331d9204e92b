import type { Page } from '@playwright/test';
import { beginScenario } from '../backend/scenarios.ts';
import {
  comeBack,
  expect,
  expectAccessible,
  openLogin,
  openMenu,
  restart,
  signIn,
  startOnHomeTab,
  startSignedIn,
  tab,
  test,
  waitUntilStored,
} from './openApp.ts';

test('opens on search and buy, with both tabs', async ({ page }) => {
  await page.goto('/');
  await expect(tab(page, 'Søk og kjøp')).toHaveAttribute('aria-selected', 'true');
  await expectAccessible(page);
  await tab(page, 'Hjem').click();
  await expect(tab(page, 'Hjem')).toHaveAttribute('aria-selected', 'true');
  await expectAccessible(page);
  await openMenu(page);
  await expectAccessible(page);
});

test('stays signed in after a reload, also with a second tab, until signing out', async ({ page, context }) => {
  await page.goto('/');
  await openLogin(page);
  await expectAccessible(page);
  await signIn(page, () => page.getByRole('button', { name: 'Logg inn', exact: true }).click());
  await expect(tab(page, 'Søk og kjøp')).toHaveAttribute('aria-selected', 'true');
  const other = await context.newPage();
  await other.goto('/');
  await openLogin(other);
  await other.close();

  await restart(page);
  await openMenu(page);
  await page.getByRole('button', { name: 'Min profil' }).click();
  await expect(page.getByRole('heading', { name: 'Kari Nordmann' })).toBeVisible();
  await expectAccessible(page);

  await page.getByRole('button', { name: 'Logg ut' }).click();
  await expect(page.getByRole('button', { name: 'Logg inn', exact: true })).toBeVisible();
  await restart(page);
  await openMenu(page);
  await expect(page.getByRole('button', { name: 'Logg inn', exact: true })).toBeVisible();
});

test('loads trips and operators once at the start, and again when the traveller comes back', async ({
  page,
  backend,
}) => {
  await startSignedIn(page);
  const { requests } = backend.world;
  let from = 0;
  const count = (end: string) => requests.slice(from).filter(({ path }) => path.endsWith(end)).length;
  const shown = ['/trips', '/api/messages?region=norway', '/active-operators'];
  await expect.poll(() => count('/trips')).toBeGreaterThan(0);
  await waitUntilStored(page);
  from = requests.length;
  await restart(page);
  await tab(page, 'Søk og kjøp').click(); // a phone with slow storage starts on the home tab
  // The feature toggles are among the last requests.
  await expect.poll(() => Math.min(...[...shown, '/feature-toggles/lookup'].map(count))).toBeGreaterThan(0);
  await waitUntilStored(page);
  expect(shown.map(count)).toEqual([1, 1, 1]);
  await comeBack(page);
  await expect.poll(() => ['/trips', '/active-operators'].map(count)).toEqual([2, 2]);
});

test('opens a link’s screen on top of the tabs', async ({ page }) => {
  await page.goto('/reisesok?from=elsewhere');
  await expect(page.getByLabel('Reise fra')).toBeVisible();
  await page.goBack();
  await expect(tab(page, 'Hjem')).toBeVisible();
});

test('switches the language and keeps it', async ({ page }) => {
  await openSettings(page);
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Språk' }).click();
  await page.getByRole('radio', { name: 'Svensk' }).click();
  await expectAccessible(page);
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Lagre og bytt språk til svensk' }).click();
  await expect(tab(page, 'Sök och köp')).toBeVisible();
  await restart(page);
  await expect(tab(page, 'Hem')).toBeVisible();
});

test('shows flex tickets and operators in the new language, too', async ({ page, backend }) => {
  beginScenario(backend.world, 'flexTicket');
  await startOnHomeTab(page);
  const ticket = page.getByRole('button', { name: /oversiktsside|översiktssidan/ });
  await expect(ticket).toContainText('Flexbillett');
  await page.getByRole('button', { name: 'Meny', exact: true }).click();
  await page.getByRole('button', { name: 'Innstillinger' }).click();
  await page.getByRole('button', { name: 'Språk' }).click();
  await page.getByRole('radio', { name: 'Svensk' }).click();
  await page.getByRole('button', { name: 'Lagre og bytt språk til svensk' }).click();
  await expect(ticket).toContainText('Flexbiljett');
  await tab(page, 'Sök och köp').click();
  await page.getByRole('button', { name: /^Lokalbiljett/ }).click();
  await expect(page.getByRole('radio', { name: 'Skyss. Buss, spårväg och båt' })).toBeVisible();
});

test('switches the region and keeps it', async ({ page }) => {
  await openSettings(page);
  await page.getByRole('button', { name: 'Region' }).click();
  await page.getByRole('radio', { name: 'Sverige' }).click();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Lagre og bytt region til Sverige' }).click();
  await expect(page.getByRole('button', { name: 'Region,  Sverige' })).toBeVisible();
  await restart(page);
  await openSettings(page);
  await expect(page.getByRole('button', { name: 'Region,  Sverige' })).toBeVisible();
});

async function openSettings(page: Page): Promise<void> {
  await page.goto('/');
  await openMenu(page);
  await page.getByRole('button', { name: 'Innstillinger' }).click();
}
