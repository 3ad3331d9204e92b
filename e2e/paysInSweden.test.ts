import type { Page } from '@playwright/test';
import { getSales } from '../backend/orders/orderStore.ts';
import { getPayments } from '../backend/orders/payments.ts';
import { expect, expectAccessible, testWithFailures as test } from './openApp.ts';
import { beginPurchase, button, expectBought, getBodies } from './purchase.ts';
import { chooseTrainTicket } from './steps.ts';
import { inBrowser } from './Traveller.ts';

// Journeys with a price in kronor are paid by card or Swish, in the sheet of the payment SDK.

const pay = (page: Page) => button(page, 'Betal 149 SEK');

/** Pays in the payment sheet. */
async function payWithNewCard(page: Page, number = '4111 1111 1111 1111'): Promise<void> {
  await pay(page).click();
  await button(page, 'Kort').click();
  await page.getByLabel('Kortnummer').fill(number);
  await page.getByRole('checkbox', { name: 'Lagre kortet' }).click();
  await button(page, 'Betal').click();
}

/** Returns the page of the bank or of Swish. */
async function openPage(page: Page, press: () => Promise<void>): Promise<Page> {
  const opened = page.waitForEvent('popup');
  await press();
  return opened;
}

async function goToPayment(page: Page): Promise<void> {
  await beginPurchase(page, 'Stockholm C', 'Göteborg C');
  await chooseTrainTicket(inBrowser(page), 'Lavpris', 'Kontaktinformasjon');
  await button(page, 'Til betaling').click();
  await expect(pay(page)).toBeEnabled();
}

test.beforeEach(async ({ backend, page }) => {
  getSales(backend.world).fixedPrices = true;
  await page.addInitScript(() => localStorage.setItem('APP_REGION', '"sweden"'));
});

const approve = (bank: Page) => bank.getByRole('button', { name: 'Godkjenn', exact: true }).click();
const approveSilently = async (bank: Page) => {
  await bank.getByRole('button', { name: 'Godkjenn uten å si fra' }).click();
  await expect(bank.getByText('Betalt')).toBeVisible();
};
const payWithSwish = async (page: Page) => {
  await pay(page).click();
  await button(page, 'Swish').click();
};

test('pays with a new card that the bank checks', async ({ page, backend }) => {
  await goToPayment(page);
  await expectAccessible(page);
  await approve(await openPage(page, () => payWithNewCard(page)));
  await expectBought(page, backend, [14900]);
  const [cards = []] = getPayments(backend.world).cards.values();
  expect(cards.map(({ lastFour }) => lastFour)).toEqual(['1234', '1111']);
});

test('pays with Swish on an Android phone', async ({ page, backend }) => {
  await page.addInitScript(() => localStorage.setItem('tavo.poseAs', 'android'));
  await goToPayment(page);
  await approve(await openPage(page, () => payWithSwish(page)));
  await expectBought(page, backend, [14900]);
});

test('charges once and leads home by itself if the network fails after a Swish payment', async ({ page, backend }) => {
  await page.addInitScript(() => localStorage.setItem('tavo.poseAs', 'android'));
  await goToPayment(page);
  const swish = await openPage(page, () => payWithSwish(page));
  backend.fail({ path: '/booking/api', method: 'GET', cut: true });
  await approveSilently(swish);
  await page.context().setOffline(true);
  await button(page, 'Avbryt').click();
  await expect(page.getByText('Vi vet ikke om betalingen gikk gjennom.')).toBeVisible({ timeout: 25_000 });
  await expectAccessible(page);
  backend.world.failures.length = 0;
  await page.context().setOffline(false);
  await expectBought(page, backend, [14900]);
  expect(getBodies(backend, '/payment')).toHaveLength(1);
});

test('finds the payment if the bank gives no answer and the traveller closes the sheet', async ({ page, backend }) => {
  await goToPayment(page);
  await approveSilently(await openPage(page, () => payWithNewCard(page)));
  await button(page, 'Avbryt').click();
  await expectBought(page, backend, [14900]);
  expect(getBodies(backend, '/payment')).toHaveLength(1);
});

test('pays after an expired card and a cancelled payment', async ({ page, backend }) => {
  await goToPayment(page);
  await payWithNewCard(page, '4000 0000 0000 0006');
  await expect(page.getByText('Kortet er utløpt. Betal med et annet kort.')).toBeVisible();
  await expectAccessible(page);
  const bank = await openPage(page, () => payWithNewCard(page));
  await bank.getByRole('button', { name: 'Avbryt' }).click();
  await expect(page.getByText('Betalingen ble avbrutt.')).toBeVisible();
  expect(getPayments(backend.world).charges).toEqual([]);
  await pay(page).click();
  await button(page, 'Visa •••• 1234').click();
  await expectBought(page, backend, [14900]);
});

test('charges once though the answer is lost three times', async ({ page, backend }) => {
  await goToPayment(page);
  getPayments(backend.world).lostCaptures = 3;
  await pay(page).click();
  await button(page, 'Visa •••• 1234').click();
  await expectBought(page, backend, [14900]);
  const payments = backend.world.requests.filter(({ path, method }) => path.endsWith('/payment') && method === 'POST');
  expect(payments.length).toBeGreaterThanOrEqual(3); // browsers repeat some requests by themselves
  expect(new Set(payments.map(({ headers }) => headers['x-correlation-id'])).size).toBe(1);
});
