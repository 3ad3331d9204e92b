import type { Page } from '@playwright/test';
import { getSales } from '../backend/orders/orderStore.ts';
import { beginScenario } from '../backend/scenarios.ts';
import type { Backend } from '../backend/startBackend.ts';
import {
  expect,
  expectAccessible,
  restart,
  signIn,
  startOnHomeTab,
  tab,
  test,
  testWithFailures,
  waitUntilStored,
} from './openApp.ts';
import { askAgain, button } from './purchase.ts';

// Reserving a place on a bus with a season ticket.

for (const testOfKind of [test, testWithFailures]) testOfKind.use({ now: '2026-03-05T12:25:00Z' });

/** Unavailable days are faint on purpose. */
const FAINT_DAYS = ['color-contrast'];

const seen = (page: Page, name: string | RegExp) => button(page, name).filter({ visible: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name }).filter({ visible: true });
const getOrders = ({ world }: Backend) => [...getSales(world).orders.values()].map(({ status }) => status);

async function openTicket(page: Page, { world }: Backend): Promise<void> {
  beginScenario(world, 'busSpots');
  await startOnHomeTab(page);
  await button(page, /30-dagersbillett buss/).click();
}

async function chooseStops(page: Page): Promise<void> {
  await seen(page, 'Reserver plass').click();
  await seen(page, 'Bergen busstasjon').click();
  await expect(seen(page, 'Bergen lufthavn')).toHaveCount(0); // in the same zone
  await seen(page, 'Haugesund').click();
}

async function reserve(page: Page): Promise<void> {
  await seen(page, 'Velg').first().click();
  await expect(page.getByText('14:00—17:10').last()).toBeVisible();
  await button(page, 'Bekreft').dblclick();
}

test('reserves a spot as a ticket of its own, and suggests the same stops next time', async ({ page, backend }) => {
  await openTicket(page, backend);
  await chooseStops(page);
  await expect(seen(page, 'Velg')).toHaveCount(4);
  await expectAccessible(page, FAINT_DAYS);
  await reserve(page);
  await expect(heading(page, 'Plassen er reservert!')).toBeVisible();
  await expectAccessible(page);
  await seen(page, 'Reserver ny plass').click();
  await expect(page.getByText(/^Du har allerede reservert plass på en avgang/)).toBeVisible();
  await seen(page, 'Bytt retning').click();
  await expect(seen(page, 'Velg').first()).toBeVisible();

  await seen(page, 'Gå tilbake').click();
  await seen(page, 'Reserver plass').click();
  await expect(seen(page, 'Reise fra Bergen busstasjon. Trykk for å endre')).toBeVisible();
  await expect(seen(page, 'Reise til Haugesund. Trykk for å endre')).toBeVisible();
  await page.goto('/');
  await tab(page, 'Hjem').click();
  await expect(button(page, /Bergen busstasjon.*Haugesund/).first()).toBeVisible();
  expect(getOrders(backend)).toEqual(['PAID']);
});

test('the browser’s back and forward buttons reserve nothing again', async ({ page, backend }) => {
  await openTicket(page, backend);
  await chooseStops(page);
  await reserve(page);
  await expect(heading(page, 'Plassen er reservert!')).toBeVisible();
  await page.goBack();
  await expect(page.getByText(/^Du har allerede reservert plass på en avgang/)).toBeVisible();
  await page.goForward();
  await expect(heading(page, 'Plassen er reservert!')).toBeVisible();
  expect(getOrders(backend)).toEqual(['PAID']);
});

testWithFailures('lets the traveller reload stops that couldn’t be loaded', async ({ page, backend }) => {
  await openTicket(page, backend);
  backend.fail({ path: '/itinerary/api/stops', status: 500 });
  await seen(page, 'Reserver plass').click();
  await expect(page.getByText('Vi fikk ikke hentet holdeplassene til billetten din.')).toBeVisible();
  await askAgain(page, backend, 'Prøv igjen', seen(page, 'Stord'));
});

testWithFailures('reserves a spot once and confirms it, though the answer is lost', async ({ page, backend }) => {
  await openTicket(page, backend);
  await chooseStops(page);
  await page.route('**/confirm-spot-reservation', async (route) => {
    await route.fetch();
    await route.abort();
  });
  await reserve(page);
  await expect(heading(page, 'Plassen er reservert!')).toBeVisible();
  expect(getOrders(backend)).toEqual(['PAID']);
});

testWithFailures('deletes the order of a refused spot', async ({ page, backend }) => {
  await openTicket(page, backend);
  await chooseStops(page);
  const path = '/booking/api/v2/orders';
  backend.fail({ path, method: 'POST', status: 409, json: { message: 'Bussen er full' } });
  await reserve(page);
  await expect(page.getByText('Bussen er full')).toBeVisible();
  backend.world.failures.length = 0;
  await seen(page, 'Gå tilbake til avgangslisten').click();
  await expect(seen(page, 'Velg').first()).toBeVisible();
  await page.route('**/confirm-spot-reservation', (route) =>
    route.fulfill({ status: 409, json: { message: 'Plassen ble tatt' } }),
  );
  await reserve(page);
  await expect(page.getByText('Plassen ble tatt')).toBeVisible();
  await expect.poll(() => getOrders(backend)).toEqual(['DELETED']);
});

testWithFailures(
  'asks travellers with an old login to sign in, and then reserves the spot',
  async ({ page, backend }) => {
    await openTicket(page, backend);
    await waitUntilStored(page);
    await page.evaluate(() => window.sessionStorage.removeItem('keychain.loginInfo'));
    await restart(page);
    await button(page, 'Ikke nå').click();
    await tab(page, 'Hjem').click();
    await button(page, /30-dagersbillett buss/).click();
    await chooseStops(page);
    await reserve(page);
    await signIn(page, () => button(page, 'Logg inn').click());
    await seen(page, 'Gå tilbake til avgangslisten').click();
    await reserve(page);
    await expect(heading(page, 'Plassen er reservert!')).toBeVisible();
    expect(getOrders(backend)).toEqual(['PAID']);
  },
);
