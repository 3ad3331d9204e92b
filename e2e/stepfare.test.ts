import type { Page } from '@playwright/test';
import { getPeriods } from '../backend/discounts/stepfare.ts';
import { getSales } from '../backend/orders/orderStore.ts';
import { beginScenario } from '../backend/scenarios.ts';
import {
  expect,
  expectAccessible,
  openMenu,
  startOnHomeTab,
  startSignedIn,
  tab,
  test,
  testWithFailures,
} from './openApp.ts';
import { approve, beginPurchase, button, chooseJourney, expectTotal, findJourneys, goOnTo, radio } from './purchase.ts';

// A discount that grows with each trip between two stations.

for (const testOfKind of [test, testWithFailures]) testOfKind.use({ now: '2026-03-05T12:25:00Z' });

const startSwitch = (page: Page) => page.getByRole('switch', { name: 'Start Stepfare med denne reisen' });
const card = (page: Page) => page.getByRole('button', { name: /^Se Stepfare-perioden/ }).filter({ visible: true });

async function openSummary(page: Page): Promise<void> {
  await beginPurchase(page, 'Oslo S', 'Hamar');
  await radio(page, 'Fleksibel').click();
  await goOnTo(page, 'Velg plass');
  await radio(page, 'Sitteplass').click();
  await goOnTo(page, 'Oppsummering');
}

async function pay(page: Page): Promise<void> {
  await button(page, 'Til betaling').click();
  await button(page, 'Betal med Visa').click();
  await approve(page);
}

test('starts a period with a purchase, and shows the period’s progress', async ({ page, backend }) => {
  await openSummary(page);
  await startSwitch(page).click();
  await expect(startSwitch(page)).toBeChecked();
  await expectAccessible(page);
  await pay(page);
  await expect(tab(page, 'Hjem')).toHaveAttribute('aria-selected', 'true');
  await expect(card(page)).toBeVisible();
  await expectAccessible(page);
  await card(page).click();
  await expect(page.getByText('1 kommende reise', { exact: true })).toBeVisible();
  await expect(page.getByText('5 reiser igjen til 10 %')).toBeVisible();
  await expect(page.getByText('Gyldig til 4. april, kl. 13:48')).toBeVisible();
  await expectAccessible(page);
  expect(getPeriods(backend.world)).toHaveLength(1);
});

testWithFailures('turns the switch off again if starting a period can’t be saved', async ({ page, backend }) => {
  await openSummary(page);
  const [id] = getSales(backend.world).orders.keys();
  backend.world.failures.push({ path: `/booking/api/v2/orders/${id}/activate-ladderfare`, status: 500 });
  await startSwitch(page).click();
  await expect(
    page.getByText('Vi fikk ikke bekreftet at valget om Stepfare ble lagret. Prøv igjen.').first(),
  ).toBeVisible();
  await button(page, 'Lukk').last().click();
  await expect(startSwitch(page)).not.toBeChecked();
  await pay(page);
  await expect(tab(page, 'Hjem')).toHaveAttribute('aria-selected', 'true');
  expect(getPeriods(backend.world)).toEqual([]);
});

test('moves a period here from another phone', async ({ page, backend }) => {
  beginScenario(backend.world, 'discounts');
  await startOnHomeTab(page);
  await expect(card(page)).toBeVisible();
  await button(page, 'Hent perioden hit').click();
  await expect(page.getByText('Dette er siste gang du kan flytte perioden.')).toBeVisible();
  await button(page, 'Ja, hent').click();
  await expect(button(page, 'Hent perioden hit')).toHaveCount(0);
  expect(getPeriods(backend.world)).toMatchObject([{ isHere: true, movesLeft: 0 }]);
});

test('shows the period right after the region changes from Sweden to Norway', async ({ page, backend }) => {
  beginScenario(backend.world, 'discounts');
  await page.addInitScript(() => {
    localStorage.APP_REGION ??= '"sweden"';
  });
  await startOnHomeTab(page);
  await expect.poll(() => backend.world.requests.some(({ path }) => path.includes('region=SWEDEN'))).toBe(true);
  await expect(card(page)).toHaveCount(0);
  await openMenu(page);
  await button(page, 'Innstillinger').click();
  await button(page, /^Region/).click();
  await radio(page, 'Velg Norge').click();
  await button(page, /^Lagre og bytt region/).click();
  const back = button(page, 'Tilbake').filter({ visible: true });
  while (await back.count()) await back.last().click();
  await expect(card(page)).toBeVisible();
});

test('shows the Reis discount in a purchase, on the home screen and from the menu', async ({ page, backend }) => {
  beginScenario(backend.world, 'discounts');
  await startSignedIn(page);
  await tab(page, 'Søk og kjøp').click();
  await findJourneys(page, 'Oslo S', 'Lillestrøm');
  await chooseJourney(page);
  await radio(page, 'Fleksibel').click();
  await goOnTo(page, 'Velg plass');
  await goOnTo(page, 'Oppsummering');
  const [order] = getSales(backend.world).orders.values();
  const [ticket] = order?.journeys[0]?.map((segment) => segment.ticket) ?? [];
  const usual = (ticket?.usualPrices[0] ?? 0) / 100;
  await expectTotal(page, `${Math.round(usual * 0.8)} kr`);
  await expect(page.getByText('Reis-rabatt:')).toBeVisible();
  await expect(page.getByText('-20 %', { exact: true }).filter({ visible: true }).first()).toBeVisible();
  await button(page, 'Se status for Reis').click();
  await expect(page.getByText('6 fullførte reiser').filter({ visible: true }).first()).toBeVisible();
  await page.goto('/');
  await tab(page, 'Hjem').click();
  await button(page, 'Reis. Min oversikt').click();
  await expect(page.getByText('Din personlige rabatt:')).toBeVisible();
  await expect(page.getByText('6 reiser', { exact: true })).toBeVisible();
  await expectAccessible(page);
  await page.goto('/');
  await openMenu(page);
  await page.getByRole('button', { name: 'Mine rabattordninger' }).click();
  await button(page, 'Reis. Min oversikt').filter({ visible: true }).last().waitFor();
  await expectAccessible(page);
  await button(page, 'Reis. Min oversikt').filter({ visible: true }).last().click();
  await expect(page.getByText('Din personlige rabatt:')).toBeVisible();
});
