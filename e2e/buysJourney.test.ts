import { getSales } from '../backend/orders/orderStore.ts';
import { expect, expectAccessible, test } from './openApp.ts';
import {
  approve,
  beginPurchase,
  button,
  chooseCheapestTrain,
  expectBought,
  expectTotal,
  getBodies,
  goOnTo,
  radio,
} from './purchase.ts';

test.beforeEach(({ backend }) => {
  getSales(backend.world).fixedPrices = true;
});

test('buys a train journey, from its details to the ticket on the home screen', async ({ page, backend }) => {
  await beginPurchase(page, 'Oslo S', 'Bergen stasjon');
  await expect(radio(page, 'Fullfleks')).toBeDisabled();
  await radio(page, 'Fleksibel').click();
  await expectAccessible(page);
  await expectTotal(page, '199 kr');
  await goOnTo(page, 'Velg plass');
  await radio(page, 'Komfort').click();
  await expectAccessible(page);
  await expectTotal(page, '249 kr');
  await goOnTo(page, 'Velg tillegg');
  await goOnTo(page, 'Oppsummering');
  await expectAccessible(page);
  await button(page, 'Til betaling').dblclick();
  await expect(page.getByText('1234')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Betal med Visa').click();
  await approve(page);
  await expectBought(page, backend, [24900]);
  await expectAccessible(page);
  expect(getBodies(backend, '/book-itinerary')).toHaveLength(1);
});

test('saves a new card if the traveller ticks the box', async ({ page, backend }) => {
  await chooseCheapestTrain(page);
  await button(page, 'Til betaling').click();
  await button(page, 'Endre betalingsmåte').click();
  await radio(page, 'Nytt betalingskort').click();
  await expectAccessible(page);
  await page.getByRole('checkbox').click();
  await button(page, 'Betal med kort').click();
  await approve(page);
  await expectBought(page, backend, [14900]);
  expect(getBodies(backend, '/initiate-payment')).toMatchObject([{ paymentType: 'CARD', shouldStoreCard: true }]);
});

test('Vipps takes the payment and leads back to the app', async ({ page, backend }) => {
  await page.addInitScript(() => localStorage.setItem('tavo.installedApps', 'vipps'));
  await chooseCheapestTrain(page);
  await button(page, 'Til betaling').click();
  await button(page, 'Endre betalingsmåte').click();
  await radio(page, 'Vipps').click();
  const opened = page.waitForEvent('popup');
  await button(page, 'Betal med Vipps').click();
  await (await opened).getByRole('button', { name: 'Godkjenn', exact: true }).click();
  await expectBought(page, backend, [14900]);
});

test('asks for contact details on a bus journey', async ({ page, backend }) => {
  await beginPurchase(page, 'Bergen busstasjon', 'Haugesund');
  await radio(page, 'Lavpris').click();
  await goOnTo(page, 'Velg plass');
  await goOnTo(page, 'Velg tillegg');
  await goOnTo(page, 'Kontaktinformasjon');
  await page.getByRole('textbox', { name: /^Mobilnummer/ }).fill('912');
  await button(page, 'Fortsett').click();
  await expect(page.getByText('Mobilnummeret må bestå av åtte tall.')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('textbox', { name: /^Mobilnummer/ }).fill('91234567');
  // Typed text is still there after going back.
  await button(page, 'Tilbake').click();
  await goOnTo(page, 'Kontaktinformasjon');
  await goOnTo(page, 'Oppsummering');
  await button(page, 'Til betaling').click();
  await button(page, 'Betal med Visa').click();
  await approve(page);
  await expectBought(page, backend, [14900]);
  const [order] = getSales(backend.world).orders.values();
  expect(order?.travellers).toMatchObject([
    {
      fullName: 'Kari Nordmann',
      email: 'kari@example.com',
      phoneNumber: { countryCode: '47', nationalNumber: '91234567' },
    },
  ]);
});

test('a journey that costs nothing needs no payment', async ({ page, backend }) => {
  getSales(backend.world).isFree = true;
  await chooseCheapestTrain(page);
  await button(page, 'Bestill').click();
  await expectBought(page, backend, []);
  expect(getBodies(backend, '/book-itinerary')).toEqual([]);
  expect(getBodies(backend, '/confirm-zero-payment')).toMatchObject([{ pickupType: 'MOBILE' }]);
});

test('charges the price shown for both ways after going back and changing choices', async ({ page, backend }) => {
  await beginPurchase(page, 'Oslo S', 'Bergen stasjon', true);
  await radio(page, 'Lavpris').click();
  await button(page, 'Neste strekning').press('Enter');
  await expect(button(page, 'Neste strekning')).toBeDisabled();
  await expect(button(page, 'Neste strekning')).toBeFocused();
  await radio(page, 'Fleksibel').last().click();
  await expectTotal(page, '348 kr');
  await goOnTo(page, 'Velg plass');
  await radio(page, 'Komfort').click();
  await button(page, 'Neste strekning').and(page.locator(':not([aria-busy=true])')).dblclick();
  await expect(page.getByText('Velg plass for denne strekningen')).toHaveCount(0); // the step hasn't been skipped
  await radio(page, 'Sitteplass').last().click();
  await goOnTo(page, 'Velg tillegg');
  await goOnTo(page, 'Oppsummering');
  await button(page, 'Tilbake').click();
  await button(page, 'Tilbake').click();
  await radio(page, 'Komfort').last().click();
  await expectTotal(page, '448 kr');
  backend.fail({ path: '/booking/api/v2/orders', method: 'POST', times: 1, delay: 1000 });
  await radio(page, 'Sitteplass').last().click();
  await radio(page, 'Komfort').last().click(); // the last press counts, even before the order has the first choice
  await expectTotal(page, '448 kr');
  await goOnTo(page, 'Velg tillegg');
  await goOnTo(page, 'Oppsummering');
  await button(page, 'Til betaling').click();
  await button(page, 'Betal med Visa').click();
  await approve(page);
  await expectBought(page, backend, [44800]);
});
