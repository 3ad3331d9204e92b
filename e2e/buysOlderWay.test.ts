import type { Page } from '@playwright/test';
import { getSales } from '../backend/orders/orderStore.ts';
import { getPayments } from '../backend/orders/payments.ts';
import type { Backend } from '../backend/startBackend.ts';
import { expect, expectAccessible, signIn, startSignedIn, tab, test, testWithFailures } from './openApp.ts';
import { passTime } from './passTime.ts';
import {
  approve,
  button,
  changeTravellers,
  chooseJourney,
  expectBought,
  findJourneys,
  getBodies,
  journeys,
  radio,
} from './purchase.ts';

// Offers of the older kind: the order is made at once, and then configured ticket by ticket.

const ORDERS = '/booking/api/v2/orders';

const step = (page: Page, name: string | RegExp) => page.getByRole('heading', { name, level: 1 });
/** The button in the topmost layer. It ignores presses while the order is being changed. */
const goOn = (page: Page, name = 'Gå videre') =>
  button(page, name).and(page.locator(':not([aria-busy=true])')).last().click();
/** The price in the topmost layer's footer. */
const expectPrice = (page: Page, prefix: 'Fra' | 'Totalt', price: string) =>
  expect(
    page
      .getByText(prefix + price, { exact: true })
      .filter({ visible: true })
      .last(),
  ).toBeVisible();
const getOrders = ({ world }: Backend) => [...getSales(world).orders.values()];

async function beginOlderPurchase(page: Page, from: string, to: string): Promise<void> {
  await startSignedIn(page);
  await findJourneys(page, from, to);
  await chooseJourney(page);
  await expect(step(page, /^Velg billett/)).toBeVisible();
}

for (const testOfKind of [test, testWithFailures]) {
  testOfKind.beforeEach(({ backend }) => {
    Object.assign(getSales(backend.world), { fixedPrices: true, isOlderFlow: true });
  });
}

test('buys a flexible ticket with a better place, and removes the luggage again', async ({ page, backend }) => {
  await beginOlderPurchase(page, 'Oslo S', 'Bergen stasjon');
  await expectPrice(page, 'Totalt', '149 kr');
  await expectAccessible(page);
  await radio(page, 'Fleksibel').click();
  await expect(radio(page, 'Billett: Fullfleks')).toBeDisabled();
  await radio(page, 'Billett: Fleksibel').click();
  await expectPrice(page, 'Totalt', '199 kr');
  await expectAccessible(page);
  await goOn(page);
  await radio(page, 'Plass: Komfort').click();
  await expectPrice(page, 'Totalt', '249 kr');
  await expectAccessible(page);
  backend.fail({ path: ORDERS, method: 'POST', times: 1, delay: 1000 });
  await radio(page, 'Plass: Sitteplass').click();
  await radio(page, 'Plass: Komfort').click(); // the last press counts, even before the order has the first choice
  await goOn(page);
  await button(page, 'Legg til en, Ekstra bagasje').click();
  await expectPrice(page, 'Totalt', '299 kr');
  await expectAccessible(page);
  await button(page, 'Fjern en, Ekstra bagasje').click();
  await expectPrice(page, 'Totalt', '249 kr'); // before that, a press can be lost
  await goOn(page);
  await expect(step(page, 'Oppsummering')).toBeVisible();
  await expectPrice(page, 'Totalt', '249 kr');
  await expectAccessible(page);
  await goOn(page, 'Til betaling');
  await button(page, 'Betal med Visa').click();
  await approve(page);
  await expectBought(page, backend, [24900]);
  expect(getOrders(backend)[0]?.journeys[0]?.[0]).toMatchObject({ addons: [], place: { name: 'Komfort' } });
});

test('staff choose different tickets for the two ways, both on the chosen contract', async ({ page, backend }) => {
  await startSignedIn(page, 'anne');
  await tab(page, 'Søk og kjøp').click();
  await findJourneys(page, 'Oslo S', 'Bergen stasjon', true);
  await changeTravellers(page, 'Fjern en Voksen', 'Legg til Anne Hansen, ansatt i tavo');
  await chooseJourney(page, true);
  await expect(step(page, 'Personalbillett')).toBeVisible();
  await expect(button(page, 'Fortsett').last()).toBeDisabled();
  await expectAccessible(page);
  await radio(page, 'Privat reise').click();
  await goOn(page, 'Fortsett');

  await expect(step(page, 'Billett for utreise')).toBeVisible();
  await expectPrice(page, 'Totalt', '149 kr');
  await radio(page, 'Fleksibel').click();
  await radio(page, 'Billett: Fleksibel').click();
  await goOn(page);
  await radio(page, 'Plass: Sitteplass').click();
  await goOn(page);
  await goOn(page); // add-ons
  await expect(step(page, 'Billett for retur')).toBeVisible();
  await expectPrice(page, 'Totalt', '174 kr');
  await goOn(page);
  await expect(step(page, 'Oppsummering')).toBeVisible();

  // Changing the way out leads back to its own step, and on from there.
  await button(page, 'Endre').first().click();
  await expect(step(page, 'Billett for utreise')).toBeVisible();
  await radio(page, 'Lavpris').click();
  await expectPrice(page, 'Totalt', '149 kr');
  await button(page, 'Lukk').last().click();
  await goOn(page);
  await expect(step(page, 'Billett for retur')).toBeVisible();
  await goOn(page);
  await expect(step(page, 'Oppsummering')).toBeVisible();
  await goOn(page, 'Til betaling');
  await button(page, 'Betal med kort').click();
  await approve(page);
  await expectBought(page, backend, [14900]);
  const contracts = getOrders(backend)[0]?.journeys.map(
    ([segment]) => segment?.ticket.request.passengers[0]?.categories[0]?.contractId,
  );
  expect(contracts).toEqual(['contract-private', 'contract-private']);
});

test('offers only the cheapest ticket on the second train after the cheapest on the first', async ({ page }) => {
  await beginOlderPurchase(page, 'Hamar', 'Bergen stasjon');
  await expectPrice(page, 'Fra', '268 kr');
  await button(page, 'Gå videre').dblclick(); // still only one step
  await expect(step(page, 'Velg billett 2 av 2')).toBeVisible();
  await expect(radio(page, 'Lavpris, 119')).toBeChecked();
  await expect(radio(page, 'Fleksibel')).toBeHidden();
  await expectPrice(page, 'Totalt', '268 kr');
  await expectAccessible(page);
  await button(page, 'Tilbake').last().click();
  await radio(page, 'Fleksibel').click();
  await radio(page, 'Billett: Fleksibel').click();
  await goOn(page);
  await radio(page, 'Plass: Sitteplass').click();
  await goOn(page);
  await expect(radio(page, 'Lavpris, 149')).toBeChecked();
  await expect(radio(page, 'Fleksibel')).toBeVisible();
  await expectPrice(page, 'Totalt', '348 kr');
});

testWithFailures(
  'asks for the traveller’s details on a bus, and keeps what was typed if saving fails',
  async ({ page, backend }) => {
    await page.goto('/');
    await findJourneys(page, 'Bergen busstasjon', 'Haugesund');
    await changeTravellers(page, 'Legg til en Rullestol');
    await chooseJourney(page);
    await signIn(page, () => button(page, 'Logg inn').click());
    await goOn(page);
    await goOn(page, 'Til betaling');
    await expect(step(page, 'Kontaktinformasjon')).toBeVisible();
    await button(page, 'Tilbake').last().click();
    await expect(step(page, 'Oppsummering')).toBeVisible();
    await goOn(page, 'Til betaling'); // the order was ready before
    await page.getByRole('textbox', { name: 'Fornavn og etternavn' }).fill('Kari');
    await goOn(page, 'Til betaling');
    await expect(page.getByText('Skriv både fornavn og etternavn.').first()).toBeVisible();
    await expect(page.getByText('Velg det som passer rullestolen.').first()).toBeVisible();
    await expectAccessible(page);
    await page.getByRole('textbox', { name: 'Fornavn og etternavn' }).fill('Kari Hansen');
    await radio(page, 'Stor rullestol').click();
    await radio(page, 'Manuell rullestol').click();

    backend.fail({ path: ORDERS, method: 'POST', times: 1, status: 500 });
    await goOn(page, 'Til betaling');
    await button(page, 'OK').click();
    await expect(page.getByRole('textbox', { name: 'Fornavn og etternavn' })).toHaveValue('Kari Hansen');
    await goOn(page, 'Til betaling');
    await button(page, 'Betal med Visa').click();
    await approve(page);
    await expectBought(page, backend, [14900]);
    expect(getOrders(backend)[0]?.travellers).toMatchObject([
      { fullName: 'Kari Hansen', sizeOfWheelchair: 'LARGE', typeOfWheelchair: 'MANUAL_WHEELCHAIR' },
    ]);
  },
);

testWithFailures(
  'repeats a failed reservation at the next press, and shows a changed price before the payment',
  async ({ page, backend }) => {
    getSales(backend.world).reservedValue = 27900;
    await beginOlderPurchase(page, 'Oslo S', 'Bergen stasjon');
    backend.fail({ path: ORDERS, method: 'POST', times: 1, status: 500 });
    await goOn(page);
    await button(page, 'OK').click();
    await expectPrice(page, 'Totalt', '149 kr');
    await goOn(page, 'Til betaling');
    await expect(page.getByText(/Prisen er endret til 279/).first()).toBeVisible();
    await goOn(page, 'Til betaling');
    await button(page, 'Betal med Visa').click();
    await approve(page);
    await expectBought(page, backend, [27900]);
    expect(getBodies(backend, '/book-itinerary')).toHaveLength(2);
  },
);

test('deletes the order when the traveller leaves, and starts a new one next time', async ({ page, backend }) => {
  await beginOlderPurchase(page, 'Oslo S', 'Bergen stasjon');
  await goOn(page);
  await expect(step(page, 'Oppsummering')).toBeVisible();
  await button(page, 'Tilbake').last().click();
  await expect(step(page, 'Velg billett')).toBeVisible();
  await button(page, 'Tilbake').last().click();
  await expect(step(page, 'Reisedetaljer')).toBeVisible();
  await expect.poll(() => getOrders(backend).map(({ status }) => status)).toEqual(['DELETED']);
  await goOn(page, 'Fortsett');
  await expect(step(page, 'Velg billett')).toBeVisible();
  await button(page, 'Lukk').last().click();
  await expect(step(page, 'Reisedetaljer')).toBeVisible();
  await expect.poll(() => getOrders(backend).map(({ status }) => status)).toEqual(['DELETED', 'DELETED']);
  await page.goForward();
  await expect(step(page, 'Velg billett')).toBeHidden();
  await expect(step(page, 'Reisedetaljer')).toBeVisible();
});

testWithFailures('pays by card in Sweden', async ({ page, backend }) => {
  await page.addInitScript(() => localStorage.setItem('APP_REGION', '"sweden"'));
  await beginOlderPurchase(page, 'Stockholm C', 'Göteborg C');
  await goOn(page);
  await goOn(page, 'Til betaling');
  await expect(step(page, 'Kontaktinformasjon')).toBeVisible();
  await goOn(page, 'Til betaling');
  await button(page, 'Betal 149 SEK').click();
  await button(page, 'Kort').click();
  await page.getByLabel('Kortnummer').fill('4111 1111 1111 1111');
  const bank = page.waitForEvent('popup');
  await button(page, 'Betal').click();
  await (await bank).getByRole('button', { name: 'Godkjenn', exact: true }).click();
  await expectBought(page, backend, [14900]);
  expect(getPayments(backend.world).charges).toHaveLength(1);
});

test.describe('on a night train', () => {
  test.use({ now: '2026-12-22T20:30:00Z' });

  test('orders a second compartment, even if added just before going on, and the lower bed', async ({
    page,
    backend,
  }) => {
    await beginOlderPurchase(page, 'Oslo S', 'Bergen stasjon');
    await radio(page, 'Lavpris').click();
    await goOn(page);
    await radio(page, 'Plass: Egen').click();
    await expectPrice(page, 'Totalt', '1 099 kr');
    await expectAccessible(page);
    await button(page, 'Legg til en kupé').click();
    await radio(page, 'Plass: Egen').click(); // which is chosen already
    await goOn(page);
    await page.getByRole('combobox', { name: 'Seng' }).selectOption('Nederst');
    await expectPrice(page, 'Totalt', '2 049 kr');
    await expectAccessible(page);
    await goOn(page);
    await expect(page.getByRole('heading', { name: 'Trenger du noe mer?' })).toBeVisible();
    expect(getOrders(backend)[0]?.journeys[0]).toMatchObject([
      { compartments: 2, wishes: { PLACEMENT_ORIENTATION_SLEEP: 'LOWER_BED' } },
    ]);
  });
});

testWithFailures(
  'confirms a free order once the network is back, and never asks for a payment',
  async ({ page, backend }) => {
    getSales(backend.world).isFree = true;
    await beginOlderPurchase(page, 'Oslo S', 'Bergen stasjon');
    await goOn(page);
    await page.route('**/confirm-zero-payment', async (route) => {
      backend.fail({ path: '/booking/api', method: 'GET', cut: true }); // or the app may already learn that it worked
      await route.fetch();
      backend.fail({ path: '/booking/api', cut: true });
      await route.abort();
    });
    await goOn(page, 'Bestill');
    await expect(page.getByText(/^Vi vet ikke om bestillingen gikk gjennom\. Prøv/)).toBeVisible();
    await button(page, 'OK').click();
    await button(page, 'Tilbake').last().click();
    await expect(step(page, /^Velg billett/)).toBeVisible();
    await goOn(page);
    await expect(step(page, 'Oppsummering')).toBeVisible();
    await expect(page.getByText(/^Betal med/)).toHaveCount(0);
    backend.world.failures.length = 0;
    await expectBought(page, backend, []);
  },
);

testWithFailures('leads from an expired summary back to the journey', async ({ page, backend }) => {
  await beginOlderPurchase(page, 'Oslo S', 'Bergen stasjon');
  await goOn(page);
  await expect(button(page, 'Til betaling').and(page.locator(':not([aria-busy=true])'))).toBeVisible();
  for (const order of getOrders(backend)) order.expires = new Date(0);
  await passTime(page, backend, 8);
  await goOn(page, 'Til betaling');
  await expect(page.getByText('Bestillingen er utløpt. Start på nytt.')).toBeVisible();
  await button(page, 'OK').click();
  await expect(step(page, 'Reisedetaljer')).toBeVisible();
  await expect(step(page, 'Oppsummering')).toBeHidden();
  await expect(page.getByText(/^Avgangstiden var kl\./)).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Finn ny reise').click();
  await expect(journeys(page).first()).toBeVisible();
});
