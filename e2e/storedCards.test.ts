import { getSales } from '../backend/orders/orderStore.ts';
import { expect, expectAccessible, openMenu, restart, startSignedIn, tab, test } from './openApp.ts';
import { approve, beginNextPurchase, button, expectBought, radio } from './purchase.ts';
import { chooseTrainTicket } from './steps.ts';
import { inBrowser } from './Traveller.ts';

test('a card is added, pays a journey and is deleted', async ({ page, backend }) => {
  getSales(backend.world).fixedPrices = true;
  await startSignedIn(page);
  await openMenu(page);
  await button(page, 'Min profil').click();
  await button(page, 'Mine betalingskort').click();
  await expect(page.getByLabel('VISA, som slutter på 1234. Utløper 08/2028')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Legg til nytt kort').click();
  await approve(page);
  await expect(page.getByLabel(/^MASTERCARD, som slutter på 5678/)).toBeVisible();

  await restart(page);
  await tab(page, 'Søk og kjøp').click();
  await page.getByLabel('Reise fra').click();
  await beginNextPurchase(page, 'Oslo S', 'Bergen stasjon');
  await chooseTrainTicket(inBrowser(page), 'Lavpris');
  await button(page, 'Til betaling').click();
  await button(page, 'Endre betalingsmåte').click();
  await radio(page, 'Mastercard').click();
  await button(page, 'Betal med Mastercard').click();
  await approve(page);
  await expectBought(page, backend, [14900]);

  await openMenu(page);
  await button(page, 'Min profil').click();
  await button(page, 'Mine betalingskort').click();
  await button(page, /^Slett betalingsalternativ MASTERCARD/).click();
  await expectAccessible(page);
  await button(page, 'Slett kort').click();
  await expect(page.getByLabel(/^MASTERCARD/)).toBeHidden();
  await expect(page.getByLabel(/^VISA/)).toBeVisible();
});
