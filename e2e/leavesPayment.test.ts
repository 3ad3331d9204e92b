import type { Page } from '@playwright/test';
import { getSales } from '../backend/orders/orderStore.ts';
import { getPayments } from '../backend/orders/payments.ts';
import type { Backend } from '../backend/startBackend.ts';
import { expect, expectAccessible, restart, startSignedIn, testWithFailures as test } from './openApp.ts';
import {
  approve,
  beginNextPurchase,
  beginPurchase,
  button,
  chooseCheapestTrain,
  chooseJourney,
  expectBought,
  expectTicketAtHome,
  findJourneys,
  getBodies,
  radio,
} from './purchase.ts';
import { chooseTrainTicket } from './steps.ts';
import { inBrowser } from './Traveller.ts';
import { getPaidOrders, inOslo, openZoneTickets } from './zoneTicket.ts';

// However a payment was left, its ticket arrives, and nobody buys the same train twice without being asked.

const payByCard = (page: Page) => button(page, 'Betal med Visa').click();
/** Presses beside the drawer until it closes. Just after opening it ignores presses, as part of a double tap. */
const closeDrawer = (page: Page) =>
  expect(async () => {
    await page.mouse.click(195, 20);
    await expect(button(page, 'Lukk skuff')).toBeHidden({ timeout: 1000 });
  }).toPass();
const leavePurchase = (page: Page) => button(page, 'Lukk').filter({ visible: true }).first().click();
const openHome = (page: Page) => page.getByRole('tab', { name: 'Hjem' }).click();

async function goToPayment(page: Page): Promise<void> {
  await chooseCheapestTrain(page);
  await button(page, 'Til betaling').click();
  await expect(button(page, 'Betal med Visa')).toBeVisible();
}

/** Pays, but loses the network before the answer, and closes the drawer. */
async function payWithoutHearing(page: Page, backend: Backend): Promise<void> {
  await goToPayment(page);
  await payByCard(page);
  backend.fail({ path: '/booking/api/orders', method: 'GET', cut: true });
  await approve(page);
  await expect(button(page, 'Sjekk igjen')).toBeVisible();
  await closeDrawer(page);
}

/** Returns the page that imitates the other app. */
async function payWithVipps(page: Page): Promise<Page> {
  await button(page, 'Endre betalingsmåte').click();
  await radio(page, 'Vipps').click();
  const opened = page.waitForEvent('popup');
  await button(page, 'Betal med Vipps').click();
  return opened;
}

async function openSeasonTicketOfZone(page: Page): Promise<void> {
  await page.getByRole('button', { name: /^Periodebillett/ }).click();
  await button(page, /^Vovav/).click();
  await button(page, 'Fortsett').click();
}

/** Goes to the payment for the same train again, starting with the search. */
async function goToPaymentAgain(page: Page): Promise<void> {
  await beginNextPurchase(page, 'Oslo S', 'Bergen stasjon');
  await chooseTrainTicket(inBrowser(page), 'Lavpris');
  await button(page, 'Til betaling').click();
}

test.beforeEach(({ backend }) => {
  getSales(backend.world).fixedPrices = true;
});

test('leads home at the next press if the order turns out to be paid', async ({ page, backend }) => {
  await payWithoutHearing(page, backend);
  await button(page, 'Til betaling').click();
  await expect(button(page, 'Sjekk igjen')).toBeVisible();
  await closeDrawer(page);
  backend.world.failures.length = 0;
  // On a slow machine the app may have checked the payment before this press.
  await button(page, 'Til betaling')
    .click({ timeout: 5000 })
    .catch(() => {});
  await expectBought(page, backend, [14900]);
  expect(getBodies(backend, '/initiate-payment')).toHaveLength(1);
});

test('warns before buying the same train again after an unconfirmed payment', async ({ page, backend }) => {
  await payWithoutHearing(page, backend);
  await leavePurchase(page);
  await expect(page.getByLabel('Reise fra').filter({ visible: true })).toBeVisible();
  await goToPaymentAgain(page);
  await payByCard(page);
  await expect(page.getByText(/Betaler du nå, kan du ende med to billetter/)).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Vent med å betale').click();
  backend.world.failures.length = 0;
  await payByCard(page);
  await expect(page.getByText('Du har allerede en billett for denne strekningen.')).toBeVisible();
  await button(page, 'Se billett').click();
  await expect(page.getByRole('button', { name: /Avgang .*Detaljer/ }).filter({ visible: true })).toHaveCount(1);
});

test('leads home from an earlier step once the order turns out to be paid', async ({ page, backend }) => {
  await payWithoutHearing(page, backend);
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Velg tillegg' })).toBeVisible();
  backend.world.failures.length = 0;
  await expectBought(page, backend, [14900]);
});

test('the browser’s forward button doesn’t reopen a purchase that was left', async ({ page }) => {
  await beginPurchase(page, 'Oslo S', 'Bergen stasjon');
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Reisedetaljer' })).toBeVisible();
  await page.goForward();
  await expect(page.getByRole('heading', { name: 'Velg billettype' })).toBeHidden();
  await expect(page.getByRole('heading', { name: 'Reisedetaljer' })).toBeVisible();
});

test('confirms the payment without a press once the backend answers again', async ({ page, backend }) => {
  await goToPayment(page);
  await payByCard(page);
  backend.fail({ path: '/booking/api/orders', method: 'GET', status: 503 });
  await approve(page);
  await expect(button(page, 'Sjekk igjen')).toBeVisible();
  backend.world.failures.length = 0;
  await expectBought(page, backend, [14900]);
});

test('keeps the order when a slow capture completes after its repetition was refused', async ({ page, backend }) => {
  getPayments(backend.world).captureDelay = 12_000;
  await goToPayment(page);
  await payByCard(page);
  await expect(page.getByText(/Vi sjekker om betalingen gikk gjennom/)).toBeVisible();
  await closeDrawer(page);
  await leavePurchase(page);
  await openHome(page);
  await expectTicketAtHome(page, { timeout: 40_000 });
  await expectBought(page, backend, [14900]);
});

test('shows the ticket if the app ended while the traveller paid in Vipps', async ({ page, backend }) => {
  await page.addInitScript(() => localStorage.setItem('tavo.installedApps', 'vipps'));
  await goToPayment(page);
  const vipps = await payWithVipps(page);
  await restart(page);
  await expect(page.getByRole('tab', { name: 'Hjem' })).toBeVisible();
  await openHome(page);
  await vipps.getByRole('button', { name: 'Godkjenn uten å si fra' }).click();
  await expectBought(page, backend, [14900]);
});

test('keeps the order if Vipps reports a cancellation and the traveller then pays', async ({ page, backend }) => {
  await page.addInitScript(() => localStorage.setItem('tavo.installedApps', 'vipps'));
  await goToPayment(page);
  const vipps = await payWithVipps(page);
  await vipps.evaluate(() =>
    localStorage.setItem('tavo.vippsCallback', 'com.tavo://tavo/order-confirmation/vipps?status=202'),
  );
  await expect(button(page, 'Betal med Vipps')).toBeVisible();
  await closeDrawer(page);
  await leavePurchase(page);
  await openHome(page);
  await vipps.getByRole('button', { name: 'Godkjenn uten å si fra' }).click();
  await expectBought(page, backend, [14900]);
});

test.describe('zone and season tickets', () => {
  test.use(inOslo);

  for (const [kind, open] of Object.entries({ zone: openZoneTickets, season: openSeasonTicketOfZone })) {
    test(`orders no second ${kind} ticket while the first may still be paid in Vipps`, async ({ page, backend }) => {
      await page.addInitScript(() => localStorage.setItem('tavo.installedApps', 'vipps'));
      await startSignedIn(page);
      await open(page);
      await button(page, 'Til betaling').click();
      const vipps = await payWithVipps(page);
      await closeDrawer(page);
      await button(page, 'Til betaling').click();
      await expect(button(page, 'Lukk skuff')).toBeVisible();
      expect(getSales(backend.world).orders.size).toBe(1);
      await vipps.getByRole('button', { name: 'Godkjenn uten å si fra' }).click();
      await expect(page.getByRole('tab', { name: 'Hjem', selected: true })).toBeVisible();
      expect(getPaidOrders(backend)).toHaveLength(1);
    });
  }

  test('pays the same order by card if the traveller doesn’t approve Vipps', async ({ page, backend }) => {
    await page.addInitScript(() => localStorage.setItem('tavo.installedApps', 'vipps'));
    await startSignedIn(page);
    await openZoneTickets(page);
    await button(page, 'Til betaling').click();
    await payWithVipps(page);
    await closeDrawer(page);
    await button(page, 'Til betaling').click();
    await expect(page.getByText(/^Vi har ikke fått betalingen ennå/)).toBeVisible({ timeout: 20_000 });
    await button(page, 'Endre betalingsmåte').click();
    await radio(page, 'Visa').click();
    await payByCard(page);
    await approve(page);
    await expect(page.getByRole('tab', { name: 'Hjem', selected: true })).toBeVisible();
    expect([getSales(backend.world).orders.size, getPaidOrders(backend).length]).toEqual([1, 1]);
  });
});

const NOT_SETTLED = 'Betalingen er ikke avklart ennå';
const goBack = (page: Page) => button(page, 'Tilbake').filter({ visible: true }).last().click();
const readAlert = async (page: Page, title: string) => {
  await expect(page.getByRole('heading', { name: title })).toBeVisible();
  await button(page, 'OK').click();
  await expect(page.getByRole('heading', { name: title })).toBeHidden();
};

test('locks the order while Vipps is open, and unlocks it when cancelled there', async ({ page, backend }) => {
  await page.addInitScript(() => localStorage.setItem('tavo.installedApps', 'vipps'));
  await goToPayment(page);
  const vipps = await payWithVipps(page);
  await closeDrawer(page);
  await goBack(page);
  await button(page, 'Legg til en Ekstra bagasje').click();
  await readAlert(page, NOT_SETTLED);
  await goBack(page);
  await radio(page, 'Komfort').click();
  await readAlert(page, NOT_SETTLED);
  await button(page, 'Endre sete').click();
  await readAlert(page, NOT_SETTLED);
  await goBack(page);
  await radio(page, 'Fleksibel').click();
  await readAlert(page, NOT_SETTLED);
  await expect(radio(page, 'Lavpris')).toBeChecked();
  await vipps.getByRole('button', { name: 'Avbryt' }).click();
  await chooseTrainTicket(inBrowser(page), 'Fleksibel');
  await button(page, 'Til betaling').click();
  await payByCard(page);
  await approve(page);
  await expectBought(page, backend, [19900]);
});

test('locks the order in the older way of buying, too, and leads home once Vipps is approved', async ({
  page,
  backend,
}) => {
  Object.assign(getSales(backend.world), { isOlderFlow: true, hasOlderSeatStep: true });
  await page.addInitScript(() => localStorage.setItem('tavo.installedApps', 'vipps'));
  await startSignedIn(page);
  await findJourneys(page, 'Oslo S', 'Bergen stasjon');
  await chooseJourney(page);
  const goOn = () => button(page, 'Gå videre').and(page.locator(':not([aria-busy=true])')).last().click();
  await goOn();
  await button(page, 'Til betaling').click();
  await payWithVipps(page).then((vipps) => vipps.close());
  await closeDrawer(page);
  await expect(page.getByText(NOT_SETTLED)).toBeVisible();
  await expect(button(page, /^Endre/).filter({ visible: true })).toHaveCount(0);
  await expectAccessible(page);
  await goBack(page);
  await radio(page, 'Fleksibel').click();
  await radio(page, 'Billett: Fleksibel').click();
  await readAlert(page, NOT_SETTLED);
  await radio(page, 'Lavpris').click();
  await goOn();
  await radio(page, 'Plass: Komfort').click();
  await readAlert(page, NOT_SETTLED);
  await goOn();
  await readAlert(page, NOT_SETTLED);
  await button(page, 'Lukk').last().click();
  await goOn();
  await button(page, 'Til betaling').click();
  const vipps = await payWithVipps(page);
  await closeDrawer(page);
  await goBack(page);
  await vipps.getByRole('button', { name: 'Godkjenn uten å si fra' }).click();
  await expectBought(page, backend, [14900]);
});

test('shows a failure on top of the open sheet', async ({ page, backend }) => {
  getSales(backend.world).isOlderFlow = true;
  await startSignedIn(page);
  await findJourneys(page, 'Oslo S', 'Bergen stasjon');
  await chooseJourney(page);
  await expect(radio(page, 'Fleksibel')).toBeVisible();
  const [id] = getSales(backend.world).orders.keys();
  const path = `/booking/api/v2/orders/${id}/change-price-configuration`;
  for (const status of [409, 410, 500]) {
    backend.fail({ path, status, json: { message: `Nei (${status})` }, times: 1 });
    await radio(page, 'Fleksibel').click();
    await radio(page, 'Billett: Fleksibel').click();
    await expect(page.getByText(`Nei (${status})`)).toBeVisible();
    await button(page, 'OK').click();
    await expect(page.getByText(`Nei (${status})`)).toBeHidden();
  }
});
