import type { Page } from '@playwright/test';
import { getSales } from '../backend/orders/orderStore.ts';
import { getPayments } from '../backend/orders/payments.ts';
import type { Backend } from '../backend/startBackend.ts';
import { loseAnswer } from './loseAnswer.ts';
import { expect, expectAccessible, testWithFailures as test } from './openApp.ts';
import {
  approve,
  askAgain,
  beginNextPurchase,
  beginPurchase,
  button,
  chooseCheapestTrain,
  expectBought,
  expectTotal,
  getBodies,
  goOnTo,
  pressInFrame,
  radio,
} from './purchase.ts';

// Whatever goes wrong during a payment, each paid order is charged once and no other is.

const payByCard = (page: Page) => button(page, 'Betal med Visa').click();
/** The cancel button on the payment's page. */
const cancel = (page: Page) => page.frameLocator('iframe').getByRole('button', { name: 'Avbryt', exact: true });

async function goToPayment(page: Page): Promise<void> {
  await chooseCheapestTrain(page);
  await button(page, 'Til betaling').click();
  await expect(button(page, 'Betal med Visa')).toBeVisible();
}

const countOf = (backend: Backend, path: string) => getBodies(backend, path).length;

test.beforeEach(({ backend }) => {
  getSales(backend.world).fixedPrices = true;
});

test('shows a changed price before the payment', async ({ page, backend }) => {
  getSales(backend.world).reservedValue = 27900;
  await chooseCheapestTrain(page);
  await button(page, 'Til betaling').click();
  await expect(page.getByText('Prisen er endret til 279 kr.')).toBeVisible();
  await expectAccessible(page);
  expect(countOf(backend, '/initiate-payment')).toBe(0);
  await button(page, 'Til betaling').click();
  await payByCard(page);
  await approve(page);
  await expectBought(page, backend, [27900]);
});

test('says so if the train sells out just before the payment', async ({ page, backend }) => {
  getSales(backend.world).soldOutAt = 'reservation';
  await chooseCheapestTrain(page);
  await button(page, 'Til betaling').click();
  await expect(page.getByText('Avgangen er utsolgt')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'OK').click();
  await expect(button(page, 'Til betaling')).toBeEnabled();
  expect(getPayments(backend.world).charges).toEqual([]);
});

test('lets the traveller pay again after a cancelled payment', async ({ page, backend }) => {
  await goToPayment(page);
  await payByCard(page);
  await pressInFrame(page, 'Avbryt');
  await expect(page.getByText(/^Betalingen gikk ikke gjennom/)).toBeVisible();
  await expectAccessible(page);
  expect(getPayments(backend.world).charges).toEqual([]);
  await payByCard(page);
  await approve(page);
  await expectBought(page, backend, [14900]);
});

test('keeps the card page usable when the phone is turned, with large text', async ({ page, backend }) => {
  await page.addInitScript(() => window === window.top && localStorage.setItem('tavo.fontScale', '2'));
  await goToPayment(page);
  const turn = (width: number, height: number) => page.setViewportSize({ width, height });
  await turn(844, 390);
  await payByCard(page);
  await expect(cancel(page)).toBeVisible();
  const cardPage = page.frames().at(-1);
  await cardPage?.evaluate(() => document.body.setAttribute('data-typed', 'yes'));
  await turn(390, 844);
  await expect(page.frameLocator('iframe').locator('body[data-typed]')).toBeVisible();
  await turn(844, 390);
  await expect(page.frameLocator('iframe').locator('body[data-typed]')).toBeVisible();
  await approve(page);
  await expectBought(page, backend, [14900]);
});

test('charges once if the payment page gives no answer', async ({ page, backend }) => {
  await goToPayment(page);
  await payByCard(page);
  await pressInFrame(page, 'Godkjenn uten å si fra');
  await expect.poll(() => getPayments(backend.world).charges.length).toBe(1);
  await page.mouse.click(195, 20); // beside the drawer
  await expectBought(page, backend, [14900]);
  expect(countOf(backend, '/initiate-payment')).toBe(1);
});

test('doesn’t ask to pay again if the network fails after the payment', async ({ page, backend }) => {
  await goToPayment(page);
  await payByCard(page);
  backend.fail({ path: '/booking/api/orders', method: 'GET', cut: true });
  await approve(page);
  await expect(page.getByText('Vi vet ikke om betalingen gikk gjennom.')).toBeVisible();
  await expectAccessible(page);
  await expect(button(page, 'Betal med Visa')).toBeHidden();
  await askAgain(page, backend, 'Sjekk igjen', page.getByRole('tab', { name: 'Hjem', selected: true }));
  await expectBought(page, backend, [14900]);
});

test('leads home by itself once the network is back after a payment', async ({ page, backend }) => {
  await goToPayment(page);
  await payByCard(page);
  await pressInFrame(page, 'Godkjenn uten å si fra');
  await expect.poll(() => getPayments(backend.world).charges.length).toBe(1);
  await page.context().setOffline(true);
  await page.mouse.click(195, 20); // beside the drawer
  await expect(button(page, 'Sjekk igjen')).toBeVisible();
  await page.context().setOffline(false);
  await expectBought(page, backend, [14900]);
  expect(countOf(backend, '/initiate-payment')).toBe(1);
});

test('leads back to the journey if the order expires during the payment', async ({ page, backend }) => {
  await goToPayment(page);
  await payByCard(page);
  await expect(cancel(page)).toBeVisible();
  const [order] = getSales(backend.world).orders.values();
  Object.assign(order ?? {}, { expires: new Date(0) });
  await pressInFrame(page, 'Avbryt');
  await expect(page.getByText('Bestillingen er utløpt')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Start på nytt').click();
  await expect(page.getByRole('heading', { name: 'Oppsummering' })).toBeHidden();
  await expect(button(page, 'Fortsett')).toBeVisible();
  expect(getPayments(backend.world).charges).toEqual([]);
});

test('charges once though the answer is lost three times', async ({ page, backend }) => {
  await goToPayment(page);
  getPayments(backend.world).lostCaptures = 3;
  await payByCard(page);
  await expectBought(page, backend, [14900]);
  const captures = backend.world.requests.filter(({ path }) => path.endsWith('/capture'));
  // Browsers repeat some requests by themselves.
  expect(captures.filter(({ method }) => method === 'POST').length).toBeGreaterThanOrEqual(3);
  expect(new Set(captures.map(({ headers }) => headers['x-correlation-id'])).size).toBe(1);
});

test('a double press starts only one payment', async ({ page, backend }) => {
  backend.world.toggles['show-similar-trip-warning-in-salgsapp'] = true;
  backend.fail({ path: '/booking/api/orders', method: 'GET', delay: 800, times: 1 });
  await goToPayment(page);
  await button(page, 'Betal med Visa').dblclick();
  await approve(page);
  await expectBought(page, backend, [14900]);
  expect(countOf(backend, '/initiate-payment')).toBe(1);
});

test('double taps skip no step and pay only one order', async ({ page, backend }) => {
  await beginPurchase(page, 'Oslo S', 'Bergen stasjon');
  const goOn = async (step: string) => {
    await button(page, 'Fortsett').and(page.locator(':not([aria-busy=true])')).dblclick();
    await expect(page.getByRole('heading', { name: step })).toBeVisible();
  };
  await radio(page, 'Lavpris').dblclick();
  await goOn('Velg plass');
  await radio(page, 'Sitteplass').dblclick();
  await goOn('Velg tillegg');
  await goOn('Oppsummering');
  await button(page, 'Til betaling').dblclick();
  await button(page, 'Betal med Visa').dblclick();
  await approve(page);
  await expectBought(page, backend, [14900]);
  for (const path of ['/book-price-configurations', '/book-itinerary', '/initiate-payment'])
    expect(countOf(backend, path)).toBe(1);
});

test('leaving a second purchase deletes only its own order', async ({ page, backend }) => {
  await goToPayment(page);
  await payByCard(page);
  await approve(page);
  await expectBought(page, backend, [14900]);
  await page.getByRole('tab', { name: 'Søk og kjøp' }).click();
  await beginNextPurchase(page, 'Oslo S', 'Bergen stasjon');
  await expect(page.getByRole('heading', { name: 'Velg billettype' })).toBeVisible();
  await button(page, 'Tilbake').last().click();
  const { orders, refusedDeletions } = getSales(backend.world);
  await expect.poll(() => [...orders.values()].map(({ status }) => status)).toEqual(['PAID', 'DELETED']);
  expect(refusedDeletions).toEqual([]);
});

test('shows a change whose answer was lost, and can undo it', async ({ page, backend }) => {
  const lose = (change: string) => loseAnswer(page, 'POST', `**/${change}`);
  await beginPurchase(page, 'Oslo S', 'Bergen stasjon');
  await radio(page, 'Lavpris').click();
  await goOnTo(page, 'Velg plass');
  await lose('change-accommodation');
  await radio(page, 'Komfort').click();
  await expectTotal(page, '199 kr');
  await expect(radio(page, 'Komfort')).toBeChecked();
  await radio(page, 'Sitteplass').click();
  await expectTotal(page, '149 kr');
  await goOnTo(page, 'Velg tillegg');
  await lose('update-addon-on-leg');
  await button(page, 'Legg til en Ekstra bagasje').click();
  await expectTotal(page, '199 kr');
  await button(page, 'Fjern en Ekstra bagasje').click();
  await expectTotal(page, '149 kr');
  await goOnTo(page, 'Oppsummering');
  await lose('book-price-configurations');
  await button(page, 'Bytt til Fleksibel, + 50 kr').click();
  await expectTotal(page, '199 kr');
  await button(page, 'Bytt tilbake til Lavpris, − 50 kr').click();
  await expectTotal(page, '149 kr');
  await button(page, 'Til betaling').click();
  await payByCard(page);
  await approve(page);
  await expectBought(page, backend, [14900]);
});
