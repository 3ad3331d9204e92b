import type { Page } from '@playwright/test';
import { getPayments } from '../backend/orders/payments.ts';
import type { Backend } from '../backend/startBackend.ts';
import { buyTrip } from '../backend/tickets/buyTrip.ts';
import { expect, expectAccessible, openMenu, startSignedIn, tab, testWithFailures as test } from './openApp.ts';
import { approve, askAgain, beginPurchase, button, expectTicketAtHome } from './purchase.ts';
import { chooseTrainTicket } from './steps.ts';
import { inBrowser } from './Traveller.ts';

// A cancelled trip is refunded once, and the traveller always learns whether it was.

const CANCEL = 'Avbestill reisen';
const heading = (page: Page, name: string) => page.getByRole('heading', { name });

async function buyRefundableTrip(page: Page): Promise<void> {
  await beginPurchase(page, 'Oslo S', 'Bergen stasjon');
  await chooseTrainTicket(inBrowser(page), 'Fullfleks');
  await button(page, 'Til betaling').click();
  await button(page, 'Betal med Visa').click();
  await approve(page);
  await expectTicketAtHome(page);
}

/** Opens the cancellation from the list of trips. */
async function openCancellation(page: Page): Promise<void> {
  await button(page, /Oslo S.*Bergen stasjon/)
    .last()
    .click();
  await button(page, 'Avbestill').click();
}

async function openMyTrips(page: Page): Promise<void> {
  await openMenu(page);
  await button(page, 'Mine billetter og reiser').click();
}

async function openRefundOptions(page: Page): Promise<void> {
  await openMyTrips(page);
  await openCancellation(page);
  await expect(button(page, CANCEL)).toBeVisible();
}

const getRefunds = ({ world }: Backend) => getPayments(world).refunds.map(({ value }) => value);
const getCharges = ({ world }: Backend) => getPayments(world).charges.map(({ value }) => value);

async function expectCancelledTrip(page: Page, backend: Backend): Promise<void> {
  await expect(heading(page, 'Reisen er avbestilt')).toBeVisible();
  await expectAccessible(page);
  expect(getRefunds(backend)).toEqual(getCharges(backend));
  await button(page, 'Gå til mine reiser').click();
  await expect(tab(page, 'Aktive')).toBeVisible();
  await expect(button(page, /Oslo S.*Bergen stasjon/).filter({ visible: true })).toHaveCount(0);
  await tab(page, 'Avbestilte').click();
  await button(page, /Oslo S.*Bergen stasjon.*Avbestilt/).click();
  await expect(page.getByRole('heading', { name: 'Reisen din' })).toBeVisible();
  for (const name of ['Vis billett', 'Avbestill']) {
    await expect(button(page, name).filter({ visible: true })).toHaveCount(0);
  }
}

test('cancels a refundable trip and refunds the full price', async ({ page, backend }) => {
  await buyRefundableTrip(page);
  await openRefundOptions(page);
  await expect(page.getByText('Du får tilbake')).toBeVisible();
  await expectAccessible(page);
  backend.fail({ path: '/ticket', method: 'POST', delay: 1500, times: 1 });
  await button(page, CANCEL).dblclick();
  await expect(heading(page, 'Vi avbestiller reisen …')).toBeVisible();
  await expectCancelledTrip(page, backend);
});

/** Cancels a trip and loses the network before the answer arrives. */
async function cancelWithoutAnswer(page: Page, backend: Backend): Promise<void> {
  await openRefundOptions(page);
  getPayments(backend.world).lostRefunds = 10; // browsers retry on every open connection
  backend.fail({ path: '/user', cut: true });
  await button(page, CANCEL).click();
  await expect(heading(page, 'Vi vet ikke om reisen ble avbestilt')).toBeVisible();
}

test('confirms the cancellation later if the network fails before the answer', async ({ page, backend }) => {
  await buyRefundableTrip(page);
  await cancelWithoutAnswer(page, backend);
  await expectAccessible(page);
  await askAgain(page, backend, 'Sjekk igjen', heading(page, 'Reisen er avbestilt'));
  await expectCancelledTrip(page, backend);
});

test('removes the trip from the list once the network is back after an unanswered cancellation', async ({
  page,
  backend,
}) => {
  await buyRefundableTrip(page);
  await cancelWithoutAnswer(page, backend);
  await button(page, 'Gå til mine reiser').click();
  const trip = button(page, /Oslo S.*Bergen stasjon/).filter({ visible: true });
  await expect(trip).toBeVisible();
  await page.context().setOffline(true);
  backend.world.failures.length = 0;
  await page.context().setOffline(false);
  await expect(trip).toHaveCount(0);
  expect(getRefunds(backend)).toEqual(getCharges(backend));
});

test('sends a slow refund only once, and confirms the cancellation when done', async ({ page, backend }) => {
  await buyRefundableTrip(page);
  await openRefundOptions(page);
  backend.fail({ path: '/ticket', method: 'POST', delay: 20_000, times: 1 });
  await button(page, CANCEL).click();
  await expect(heading(page, 'Vi avbestiller reisen …')).toBeVisible();
  await page.clock.runFor(40_000);
  await expect(heading(page, 'Vi vet ikke om reisen ble avbestilt')).toBeVisible();
  await expectCancelledTrip(page, backend);
  expect(backend.world.requests.filter(({ path }) => path.includes('/refund?'))).toHaveLength(1);
});

test('asks again before cancelling if the refund has become smaller', async ({ page, backend }) => {
  await buyRefundableTrip(page);
  const answered = page.waitForResponse(/refund-options/);
  await openRefundOptions(page);
  const options = await (await answered).json();
  backend.fail({ path: '/ticket', method: 'GET', status: 200, json: { ...options, refundAmount: 10_000 } });
  await button(page, CANCEL).click();
  await expect(page.getByText(/^Du får mindre tilbake nå/)).toBeVisible();
  await expect(page.getByText('100\u00a0kr', { exact: true })).toBeVisible();
  await expectAccessible(page);
  expect(getRefunds(backend)).toEqual([]);
});

test('refers to customer service if the app can’t cancel the ticket', async ({ page, backend }) => {
  await buyTrip(backend.world, { from: 'OSL', to: 'BRG', date: '2026-12-22T13:30:00+01:00' });
  await startSignedIn(page);
  await openMyTrips(page);
  await openCancellation(page);
  await expect(heading(page, 'Reisen kan ikke avbestilles i appen')).toBeVisible();
  await expectAccessible(page);
});

test('a trip that could not be cancelled stays, and can be cancelled later', async ({ page, backend }) => {
  await buyRefundableTrip(page);
  await openRefundOptions(page);
  backend.fail({ path: '/ticket', method: 'POST', status: 409, times: 1 });
  await button(page, CANCEL).click();
  await expect(heading(page, 'Reisen ble ikke avbestilt')).toBeVisible();
  await expectAccessible(page);
  expect(getRefunds(backend)).toEqual([]);
  await button(page, 'Gå til mine reiser').click();
  await openCancellation(page);
  await button(page, CANCEL).click();
  await expectCancelledTrip(page, backend);
});
