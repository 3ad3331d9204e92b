import type { Page } from '@playwright/test';
import { getPeriods } from '../backend/discounts/stepfare.ts';
import { getSales } from '../backend/orders/orderStore.ts';
import { getPayments } from '../backend/orders/payments.ts';
import { beginScenario } from '../backend/scenarios.ts';
import type { Backend } from '../backend/startBackend.ts';
import {
  expect,
  expectAccessible,
  openLogin,
  openMenu,
  restart,
  signIn,
  startOnHomeTab,
  tab,
  testWithFailures as test,
} from './openApp.ts';
import { approve, beginPurchase, button, expectBought, getBodies, goOnTo, pressInFrame, radio } from './purchase.ts';

// From the card of a discount period, its next ticket takes two presses and a payment.

test.use({ now: '2026-03-05T12:25:00Z' });

const SEARCH = '/itinerary/api/travel-planner/search';
const HAMAR = { latitude: 60.7914, longitude: 11.0565 };

const nextTicket = (page: Page) => button(page, 'Kjøp neste billett');
const pay = (page: Page) => page.getByRole('button', { name: /^Betal \d/ }).click();
const getSearches = (backend: Backend) =>
  (getBodies(backend, SEARCH) as { searchContext: string }[]).filter(
    ({ searchContext }) => searchContext === 'REPEAT_PURCHASE',
  );
const getDeletions = ({ world }: Backend) =>
  world.requests.filter(({ method, path }) => method === 'DELETE' && path.includes('/orders/'));

const place = (searchTerm: string, number: number, latitude: number, longitude: number) => ({
  ...{ latitude, longitude, userQuery: { searchTerm } },
  externalReferences: [{ origin: 'NSR', id: `NSR:StopPlace:${number}` }],
});

/** Kari's period is on this phone, which knows her last ticket from Oslo S to Hamar, with a bicycle. */
async function openPeriod(page: Page, backend: Backend): Promise<void> {
  beginScenario(backend.world, 'discounts');
  for (const period of getPeriods(backend.world)) period.isHere = true;
  const ticket = {
    from: place('Oslo S', 337, 59.9109, 10.7529),
    to: place('Hamar', 58025, HAMAR.latitude, HAMAR.longitude),
    passengers: [{ id: 'kari', categories: [{ type: 'adult' }] }],
    addons: ['bicycle'],
    ...{ region: 'norway', wasLadderfarePurchase: true, timeOfPurchase: '2026-03-03T08:00:00+01:00', mode: 'TRAIN' },
    ...{ id: '1', numberOfBuys: 1, userId: '100001' },
  };
  await page.addInitScript(
    (kept) => {
      if (!localStorage.getItem('rebuy-single-ticket')) localStorage.setItem('rebuy-single-ticket', kept);
    },
    JSON.stringify([ticket]),
  );
  await startOnHomeTab(page);
}

/** Waits for the ticket. Before that, buying another one for the same time causes a warning. */
const expectIssued = (page: Page) => expect(button(page, /Avgang .*Detaljer/).first()).toBeVisible();

async function orderNextTicket(page: Page): Promise<void> {
  await nextTicket(page).click();
  await button(page, 'Fortsett').click();
  await expect(page.getByRole('heading', { name: 'Gjenta kjøp' })).toBeVisible();
}

test('suggests the way back from the nearest station after a period’s first purchase', async ({
  page,
  context,
  backend,
}) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation(HAMAR);
  await beginPurchase(page, 'Oslo S', 'Hamar');
  await radio(page, 'Fleksibel').click();
  await goOnTo(page, 'Velg plass');
  await radio(page, 'Sitteplass').click();
  await goOnTo(page, 'Oppsummering');
  await page.getByRole('switch', { name: 'Start Stepfare med denne reisen' }).click();
  await button(page, 'Til betaling').click();
  await button(page, 'Betal med Visa').click();
  await approve(page);
  await expectIssued(page);

  await nextTicket(page).click();
  await expect(button(page, /^Hamar–Oslo S/)).toHaveAttribute('aria-pressed', 'true');
  await expectAccessible(page);
  await button(page, 'Fortsett').click();
  await expect(page.getByRole('heading', { name: 'Gjenta kjøp' })).toBeVisible();
  await expect(page.getByText('Vogn 3, sete')).toBeVisible();
  await expectAccessible(page);
  expect(getSearches(backend)).toMatchObject([
    { from: { userQuery: { searchTerm: 'Hamar' } }, to: { userQuery: { searchTerm: 'Oslo S' } } },
  ]);
  await pay(page);
  await approve(page);
  await expect(tab(page, 'Hjem')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText('2 reiser')).toBeVisible();
  expect(getPeriods(backend.world)[0]?.trips).toHaveLength(2);
  expect(getDeletions(backend)).toEqual([]);
});

test('offers the next discounted ticket also after a purchase without the discount', async ({ page, backend }) => {
  await openPeriod(page, backend);
  await beginPurchase(page, 'Oslo S', 'Hamar');
  await radio(page, 'Lavpris').click();
  await goOnTo(page, 'Velg plass');
  await radio(page, 'Sitteplass').click();
  await goOnTo(page, 'Oppsummering');
  await button(page, 'Til betaling').click();
  await button(page, 'Betal med Visa').click();
  await approve(page);
  await expectIssued(page);
  const countTrips = () => getPeriods(backend.world)[0]?.trips.length;
  const trips = countTrips() ?? 0;
  await nextTicket(page).click();
  await button(page, /^Hamar–Oslo S/).click();
  await button(page, 'Fortsett').click();
  await expect(page.getByRole('heading', { name: 'Gjenta kjøp' })).toBeVisible();
  await pay(page);
  await approve(page);
  await expect(tab(page, 'Hjem')).toHaveAttribute('aria-selected', 'true');
  expect(countTrips()).toBe(trips + 1);
  await expect(nextTicket(page)).toBeVisible();
});

test('finds out that the order is paid if the payment page gives no answer and is closed', async ({
  page,
  backend,
}) => {
  await openPeriod(page, backend);
  await orderNextTicket(page);
  await pay(page);
  await pressInFrame(page, 'Godkjenn uten å si fra');
  await expect.poll(() => getPayments(backend.world).charges.length).toBe(1);
  const [order] = getSales(backend.world).orders.values();
  backend.fail({ path: `/booking/api/v2/orders/${order?.id}/related-ids`, delay: 2000 });
  await button(page, 'Lukk skuff').click();
  await expect(page.getByText('Takk for at du reiser med oss')).toBeVisible();
  await expectBought(page, backend, [order?.value ?? 0]);
  expect(getDeletions(backend)).toEqual([]);
  expect(getBodies(backend, '/initiate-payment')).toHaveLength(1);
});

test('lets the traveller leave an unconfirmed payment, and shows the ticket on the home screen', async ({
  page,
  backend,
}) => {
  await openPeriod(page, backend);
  await orderNextTicket(page);
  await pay(page);
  backend.fail({ path: '/booking/api/orders', method: 'GET', cut: true });
  await approve(page);
  await expect(page.getByText('Vi vet ikke om betalingen gikk gjennom.')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Vi vet ikke om betalingen gikk gjennom.')).toBeHidden();
  await pay(page);
  await expect(button(page, 'Sjekk igjen')).toBeVisible();
  await page.goBack();
  await expect(tab(page, 'Hjem')).toHaveAttribute('aria-selected', 'true');
  backend.world.failures.length = 0;
  const [order] = getSales(backend.world).orders.values();
  await expectBought(page, backend, [order?.value ?? 0]);
  expect(getDeletions(backend)).toEqual([]);
});

test('deletes the order if the traveller goes back: in the drawer, in the app, in the browser', async ({
  page,
  backend,
}) => {
  const { orders } = getSales(backend.world);
  const getStates = () => [...orders.values()].map(({ status }) => status);
  await openPeriod(page, backend);
  backend.fail({ path: '/booking/api/v2/orders', method: 'POST', delay: 1500, times: 1 });
  await nextTicket(page).click();
  await button(page, 'Fortsett').click();
  await expect.poll(() => getBodies(backend, '/booking/api/v2/orders').length).toBe(1);
  await page.keyboard.press('Escape');
  await expect.poll(getStates).toEqual(['DELETED']);
  await expect(page.getByRole('heading', { name: 'Gjenta kjøp' })).toHaveCount(0);

  await orderNextTicket(page);
  await button(page, 'Tilbake').click();
  await expect.poll(getStates).toEqual(['DELETED', 'DELETED']);
  await orderNextTicket(page);
  await page.goBack();
  await expect.poll(getStates).toEqual(['DELETED', 'DELETED', 'DELETED']);
  expect(getDeletions(backend)).toHaveLength(3);
});

test('says so and deletes the order if the next departure has no ticket for sale', async ({ page, backend }) => {
  await openPeriod(page, backend);
  getSales(backend.world).soldOutAt = 'reservation';
  await nextTicket(page).click();
  await button(page, 'Fortsett').click();
  await expect(page.getByText(/^Vi fant ingen billett til neste avgang/).first()).toBeVisible();
  await expectAccessible(page);
  await expect
    .poll(() => [...getSales(backend.world).orders.values()].map(({ status }) => status))
    .toEqual(['DELETED']);
});

test('shows the next traveller on the phone only their own period', async ({ page, backend }) => {
  await openPeriod(page, backend);
  await expect(nextTicket(page)).toBeVisible();
  await expect(page.getByText('7 reiser', { exact: true })).toBeVisible();
  const periods = getPeriods(backend.world);
  periods.push(...periods.map((period) => ({ ...period, id: 9, userId: '100002', trips: [] })));
  await openMenu(page);
  await button(page, 'Min profil').click();
  await button(page, 'Logg ut').click();
  await restart(page);
  await openLogin(page);
  await signIn(page, () => button(page, 'Logg inn').last().click(), 'sven');
  await tab(page, 'Hjem').click();
  await expect(page.getByText('0 reiser', { exact: true })).toBeVisible();
  await expect(page.getByText('7 reiser', { exact: true })).toHaveCount(0);
  await expect(nextTicket(page)).toHaveCount(0);
});
