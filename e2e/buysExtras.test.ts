import { getGiftCards } from '../backend/orders/giftCards.ts';
import { getSales } from '../backend/orders/orderStore.ts';
import { expect, expectAccessible, startSignedIn, tab, test } from './openApp.ts';
import {
  approve,
  beginPurchase,
  button,
  changeTravellers,
  chooseCheapestTrain,
  chooseJourney,
  expectBought,
  expectTotal,
  findJourneys,
  getBodies,
  goOnTo,
  radio,
  signInToBuy,
} from './purchase.ts';

// Everything that can be added to a ticket: bicycles, luggage, wheelchairs, staff contracts, upgrades, gift cards.

test.beforeEach(({ backend }) => {
  getSales(backend.world).fixedPrices = true;
});

test('orders a bus journey with a bicycle and the details of a wheelchair', async ({ page, backend }) => {
  await page.goto('/');
  await findJourneys(page, 'Bergen busstasjon', 'Haugesund');
  await changeTravellers(page, 'Legg til en Sykkel på toget', 'Legg til en Sykkel på toget', 'Legg til en Rullestol');
  await chooseJourney(page);
  await signInToBuy(page);
  await radio(page, 'Lavpris').click();
  await goOnTo(page, 'Velg plass');
  await goOnTo(page, 'Velg tillegg');
  await expectTotal(page, '249 kr');
  await expectAccessible(page);
  // After going back and forward again there are still two.
  await button(page, 'Tilbake').click();
  await expectTotal(page, '149 kr');
  await goOnTo(page, 'Velg tillegg');
  await expectTotal(page, '249 kr');
  await button(page, 'Fjern en Sykkelplass').click();
  await goOnTo(page, 'Om rullestolen');
  await expectTotal(page, '199 kr');
  await radio(page, 'Stor rullestol').click();
  await expect(button(page, 'Fortsett')).toBeDisabled();
  await radio(page, 'Elektrisk rullestol').click();
  await expectAccessible(page);
  await goOnTo(page, 'Kontaktinformasjon');
  await goOnTo(page, 'Oppsummering');
  await button(page, 'Til betaling').click();
  await button(page, 'Betal med Visa').click();
  await approve(page);
  await expectBought(page, backend, [19900]);
  const [order] = getSales(backend.world).orders.values();
  expect(order?.travellers).toMatchObject([
    { sizeOfWheelchair: 'LARGE', typeOfWheelchair: 'ELECTRIC_WHEELCHAIR', fullName: 'Kari Nordmann' },
  ]);
  expect(order?.journeys[0]?.[0]?.addons).toMatchObject([{ quantity: 1, addon: { type: 'BIKE' } }]);
});

test('upgrades the ticket at the price shown, and pays by gift card and Visa', async ({ page, backend }) => {
  await beginPurchase(page, 'Oslo S', 'Bergen stasjon');
  await radio(page, 'Lavpris').click();
  await goOnTo(page, 'Velg plass');
  await radio(page, 'Komfort').click();
  await goOnTo(page, 'Velg tillegg');
  await expectTotal(page, '199 kr');
  await button(page, 'Legg til en Ekstra bagasje').click();
  await expectTotal(page, '249 kr');
  await expectAccessible(page);
  // Removed at the last moment, it isn't paid.
  await button(page, 'Fjern en Ekstra bagasje').click();
  await goOnTo(page, 'Oppsummering');
  await expectTotal(page, '199 kr');
  await button(page, 'Til betaling').click();
  await button(page, 'Legg til gavekort').click();
  await page.getByRole('textbox', { name: 'Gavekortkode' }).fill('GAVE 100 ');
  await expectAccessible(page);
  await button(page, 'Bekreft').click();
  await page.getByRole('checkbox', { name: /^Bruk gavekort 100,10/ }).click();
  await expect(page.getByText('199 kr − 100,10 kr = 98,90 kr')).toBeVisible();
  await button(page, 'Lukk skuff').click();

  const getSeats = () => [...getSales(backend.world).orders.values()][0]?.journeys[0]?.[0]?.seats;
  const seats = getSeats();
  await button(page, 'Bytt til Fleksibel, + 50 kr').click();
  await expectTotal(page, '249 kr');
  await expect(button(page, 'Bytt tilbake til Lavpris, − 50 kr')).toBeVisible();
  expect(getSeats()).toEqual(seats);
  await expectAccessible(page);

  await button(page, 'Til betaling').click();
  await expect(page.getByText('249 kr − 100,10 kr = 148,90 kr')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Betal med Visa').click();
  await expect(page.locator('iframe').contentFrame().getByText('148,90 kr')).toBeVisible();
  await approve(page);
  await expectBought(page, backend, [14890]);
  expect(getGiftCards(backend.world).used).toMatchObject([{ valueCode: 'GAVE100', value: 10010 }]);
});

test('pays the whole price with a saved gift card', async ({ page, backend }) => {
  const codes = JSON.stringify(['GAVE500']);
  await page.addInitScript((stored) => localStorage.setItem('@giftcards:autoSaveGiftCard', stored), codes);
  await chooseCheapestTrain(page);
  await button(page, 'Til betaling').click();
  await page.getByRole('checkbox', { name: /^Bruk gavekort 500/ }).click();
  await button(page, 'Betal med gavekort').click();
  await expectBought(page, backend, []);
  expect(getBodies(backend, '/initiate-payment')).toMatchObject([{ paymentType: 'GIFTCARD', valueCodes: ['GAVE500'] }]);
  expect(getGiftCards(backend.world).used).toMatchObject([{ value: 14900 }]);
});

test('staff choose a contract, which applies to both ways', async ({ page, backend }) => {
  await startSignedIn(page, 'anne');
  await tab(page, 'Søk og kjøp').click();
  await findJourneys(page, 'Oslo S', 'Bergen stasjon', true);
  await changeTravellers(page, 'Fjern en Voksen', 'Legg til Anne Hansen, ansatt i tavo');
  await chooseJourney(page, true);
  await expect(page.getByRole('heading', { name: 'Personalbillett' })).toBeVisible();
  await expect(button(page, 'Fortsett')).toBeDisabled();
  await expectAccessible(page);
  await radio(page, 'Privat reise').click();
  await goOnTo(page, 'Velg billettype');
  // Changing the choice makes another order.
  await button(page, 'Tilbake').click();
  await radio(page, 'Tjenestereise').click();
  await goOnTo(page, 'Velg billettype');
  const { orders } = getSales(backend.world);
  await expect.poll(() => [...orders.values()].map(({ status }) => status)).toEqual(['DELETED', 'NEW']);
  const contracts = [...orders.values()].map(({ journeys }) =>
    journeys.map(([segment]) => segment?.ticket.request.passengers[0]?.categories[0]?.contractId),
  );
  expect(contracts).toEqual([
    ['contract-private', 'contract-private'],
    ['contract-business', 'contract-business'],
  ]);
});
