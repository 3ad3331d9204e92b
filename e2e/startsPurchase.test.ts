import type { Page } from '@playwright/test';
import { getSales } from '../backend/orders/orderStore.ts';
import type { startBackend } from '../backend/startBackend.ts';
import { getFoundItineraries } from '../backend/travel/foundItineraries.ts';
import type { Trip } from '../backend/travel/timetable.ts';
import { expect, expectAccessible, signIn, startSignedIn, tab, test, testWithFailures } from './openApp.ts';
import { choosePlaces, findJourneys, journeys } from './purchase.ts';
import { chooseTrainTicket } from './steps.ts';
import { inBrowser } from './Traveller.ts';

type Backend = Awaited<ReturnType<typeof startBackend>>;

const ORDERS = '/booking/api/v2/orders';

async function openTrainToBergen(page: Page, isRoundTrip = false): Promise<void> {
  await page.goto('/');
  await choosePlaces(page, 'Oslo S', 'Bergen stasjon');
  if (isRoundTrip) await page.getByText('Tur-retur').last().click();
  await page.getByRole('button', { name: 'Bekreft filtervalg' }).click();
  await journeys(page).first().click();
}

const goOn = (page: Page) => page.getByRole('button', { name: 'Fortsett' }).last();
const signInToBuy = (page: Page) =>
  signIn(page, () => page.getByRole('button', { name: 'Logg inn', exact: true }).last().click());

/** Requests to the orders, without their ids. */
const getOrderCalls = ({ world }: Backend): string[] =>
  world.requests
    .filter(({ path, method }) => path.startsWith(ORDERS) && method !== 'OPTIONS')
    .map(({ method, path }) => `${method} ${path.slice(ORDERS.length).replace(/^\/[^/]+/, 'order')}`.trim());

test('starts a purchase with a sign-in, and deletes the order when the traveller leaves', async ({ page, backend }) => {
  await openTrainToBergen(page);
  await goOn(page).dblclick({ delay: 400 }); // a slow phone delivers the second press late
  await expect(page.getByText('Logg inn for å fullføre kjøpet')).toBeVisible();
  await expectAccessible(page);
  await signInToBuy(page);
  await expect(page.getByText('Velg billettype')).toBeVisible();
  await expect(goOn(page)).toBeDisabled();
  await page.getByRole('radio').first().click();
  await expect(goOn(page)).toBeEnabled();
  await page.getByRole('button', { name: 'Tilbake' }).filter({ visible: true }).last().click();
  await expect(page.getByText('Velg billettype')).toBeHidden();
  await expect(goOn(page)).toBeVisible();
  await expect.poll(() => getOrderCalls(backend)).toEqual(['POST', 'GET order', 'DELETE order']);
});

for (const isOlderFlow of [false, true]) {
  test(`shows the traveller’s own price after the sign-in${isOlderFlow ? ', in the older way of buying, too' : ''}`, async ({
    page,
    backend,
  }) => {
    Object.assign(getSales(backend.world), { isOlderFlow });
    await openTrainToBergen(page);
    await expect(goOn(page)).toBeEnabled();
    getSales(backend.world).fixedPrices = true;
    await goOn(page).click();
    await signInToBuy(page);
    await expect(page.getByText(/^Prisen er endret til 149\skr/)).toBeVisible();
    await expectAccessible(page);
    expect(getOrderCalls(backend)).toEqual([]);
    await goOn(page).click();
    await expect(page.getByRole('heading', { name: /^Velg billett/ })).toBeVisible();
  });
}

test('puts both ways into one order, also after going back to the outward journey', async ({ page, backend }) => {
  await openTrainToBergen(page, true);
  await goOn(page).click();
  await expect(page.getByText('Velg retur').last()).toBeVisible();
  await page.getByRole('button', { name: 'Tilbake' }).filter({ visible: true }).last().click();
  await expect(page.getByText('Velg utreise').last()).toBeVisible();
  await goOn(page).click();
  await expect(page.getByText('Velg retur').last()).toBeVisible();
  await journeys(page).last().click();
  await goOn(page).click();
  await signInToBuy(page);
  await expect(page.getByRole('button', { name: 'Oslo S-Bergen stasjon Lukk' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Bergen stasjon-Oslo S Åpne' })).toBeVisible();
  await expectAccessible(page);
  const created = backend.world.requests.filter(({ method, path }) => method === 'POST' && path === ORDERS);
  expect(created).toMatchObject([{ body: { offerIds: [expect.any(String), expect.any(String)] } }]);
});

test('keeps the purchase if a price is missing for a moment, and can ask for the price again', async ({ page }) => {
  let isSellerDown = false;
  await page.route('**/booking/api/offer', async (route) => {
    const response = await route.fetch();
    const { itineraryOffers } = await response.json();
    const bookability = { type: 'RETRYABLE_ERROR' };
    const json = { itineraryOffers: itineraryOffers.map((offer: object) => ({ ...offer, bookability })) };
    await route.fulfill(isSellerDown ? { response, json } : { response });
  });
  await openTrainToBergen(page, true);
  await expect(goOn(page)).toBeEnabled();
  isSellerDown = true;
  await goOn(page).click();
  await expect(page.getByRole('heading', { name: 'Velg retur' })).toBeVisible();
  await journeys(page).last().click();
  const getPrice = page.getByRole('button', { name: 'Hent prisen på nytt' });
  await expect(getPrice).toBeVisible();
  await expectAccessible(page);
  await getPrice.click();
  await expect(getPrice).toBeVisible();
  isSellerDown = false;
  await getPrice.click();
  await goOn(page).click();
  await expect(page.getByText('Logg inn for å fullføre kjøpet')).toBeVisible();
});

testWithFailures(
  'says that the train is sold out, and deletes an order that arrives after the traveller has left',
  async ({ page, backend }) => {
    await openTrainToBergen(page);
    backend.fail({ path: ORDERS, method: 'POST', times: 1, status: 409, json: { message: 'Avgangen er utsolgt' } });
    await goOn(page).click();
    await signInToBuy(page);
    await expect(page.getByText('Avgangen er utsolgt')).toBeVisible();
    await page.getByRole('button', { name: 'OK' }).click();
    await expect(page.getByRole('heading', { name: 'Reisedetaljer' })).toBeVisible();

    backend.fail({ path: ORDERS, method: 'POST', times: 1, delay: 1000 });
    await goOn(page).click();
    await page.getByRole('button', { name: 'Tilbake' }).filter({ visible: true }).last().click();
    await expect.poll(() => getOrderCalls(backend)).toEqual(['POST', 'POST', 'DELETE order']);
    await expect(page.getByText('Velg billettype')).toBeHidden();
    await expect(journeys(page).first()).toBeVisible();
  },
);

for (const isOlderFlow of [false, true]) {
  const way = isOlderFlow ? ' in the older way, too' : '';
  testWithFailures(
    `fetches an expired price again, and continues at the next press${way}`,
    async ({ page, backend }) => {
      Object.assign(getSales(backend.world), { isOlderFlow });
      await startSignedIn(page);
      await tab(page, 'Søk og kjøp').click();
      await findJourneys(page, 'Oslo S', 'Bergen stasjon');
      await journeys(page).first().click();
      await expect(goOn(page)).toBeEnabled();
      getSales(backend.world).tickets.clear();
      await goOn(page).click();
      await expect(page.getByText('Prisen finnes ikke lenger. Søk på nytt.')).toBeVisible();
      await page.getByRole('button', { name: 'OK', exact: true }).click();
      await goOn(page).click();
      await expect(page.getByRole('heading', { name: /^Velg billett/ })).toBeVisible();
    },
  );
}

testWithFailures('leads back to the journey if the sign-in runs out during a purchase', async ({ page, backend }) => {
  await openTrainToBergen(page);
  await goOn(page).click();
  await signInToBuy(page);
  await page.getByRole('radio').first().click();
  backend.world.refreshTokens.clear();
  await page.clock.fastForward('08:00:00');
  // On a slow machine the app may have checked the order before this press.
  await goOn(page)
    .click({ timeout: 5000 })
    .catch(() => {});
  await expect(page.getByText('Du er logget ut', { exact: true })).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(page.getByText('Velg billettype')).toBeHidden();
  await goOn(page).click();
  await expect(page.getByText('Logg inn for å fullføre kjøpet')).toBeVisible();
});

test('says in the details and before the payment if the train is cancelled meanwhile', async ({
  page,
  backend: { world },
}) => {
  await startSignedIn(page);
  await findJourneys(page, 'Oslo S', 'Bergen stasjon');
  await journeys(page).first().click();
  await expect(goOn(page)).toBeEnabled();
  const [found] = getFoundItineraries(world).values();
  const run = found?.journey.rides[0]?.from.trip as Trip;
  run.isCancelled = true;
  await page.clock.fastForward('01:00');
  await expect(page.getByText('Kan ikke kjøpes her')).toBeVisible();

  run.isCancelled = false;
  await page.clock.fastForward('01:00');
  await goOn(page).click();
  await chooseTrainTicket(inBrowser(page), 'Lavpris');
  run.isCancelled = true;
  await page.clock.fastForward('00:30');
  await expect(page.getByText('En avgang på reisen er innstilt. Du kan finne en ny reise.')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Finn ny reise' }).click();
  await expect(journeys(page).first()).toContainText('Billett er ikke tilgjengelig nå');
  run.isCancelled = false;
});
