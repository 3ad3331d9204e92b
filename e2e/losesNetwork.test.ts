import { getSales } from '../backend/orders/orderStore.ts';
import { expect, expectAccessible, testWithFailures as test } from './openApp.ts';
import { approve, button, expectBought, goOnTo, journeys, radio, signInToBuy } from './purchase.ts';

/** Typed text and choices survive the loss of the network, and missing content loads when it returns. */
test('buys a ticket although the network fails at several steps', async ({ page, backend }) => {
  getSales(backend.world).fixedPrices = true;
  const setOffline = (isOffline: boolean) => page.context().setOffline(isOffline);
  const expectOffline = async (press: () => Promise<void>) => {
    await setOffline(true);
    await press();
    await expect(page.getByRole('heading', { name: 'Du er uten nett' })).toBeVisible();
    await expectAccessible(page);
    await setOffline(false);
    await button(page, 'OK').click();
  };

  await page.goto('/');
  await page.getByLabel('Reise fra').click();
  await setOffline(true);
  await page.getByLabel('Reise fra').fill('Oslo');
  await expect(page.getByText(/^En feil oppstod ved lasting av adresseforslag/)).toBeVisible();
  await setOffline(false);
  await button(page, /^Oslo S\. /).click();
  await page.getByLabel('Reise til').fill('Bergen');
  await button(page, /^Bergen stasjon\. /).click();
  await button(page, 'Bekreft filtervalg').click();
  await expect(page.getByText(/^Fra \d+\skr$/).first()).toBeVisible();

  await setOffline(true);
  await journeys(page).first().click();
  await expect(page.getByText(/^Fra\s?\d+\skr$/).last()).toBeVisible(); // the same price as in the list
  await expectAccessible(page);
  await setOffline(false);
  await button(page, 'Fortsett').click();
  await signInToBuy(page);
  await radio(page, 'Lavpris').click();
  await expectOffline(() => button(page, 'Fortsett').click());
  await goOnTo(page, 'Velg plass');
  await expectOffline(() => radio(page, 'Sitteplass').click());
  await radio(page, 'Sitteplass').click();
  await goOnTo(page, 'Velg tillegg');
  await goOnTo(page, 'Oppsummering');
  await expectOffline(() => button(page, 'Til betaling').click());
  await button(page, 'Til betaling').click();
  await button(page, 'Betal med Visa').click();
  await approve(page);
  await expectBought(page, backend, [14900]);
});
