import type { Page } from '@playwright/test';
import { beginScenario } from '../backend/scenarios.ts';
import { expect, signIn, startSignedIn, tab, test } from './openApp.ts';
import { approveInVipps, chooseAddresses, offer, openVipps } from './orderTaxi.ts';
import { button, choosePlaces, radio } from './purchase.ts';

// Two travellers on one phone: nobody sees the other's data, and both find their tickets when they return.

test.use({ now: '2026-03-05T12:25:00Z' });

const seen = (page: Page, text: string | RegExp) => page.locator('#root').getByText(text).filter({ visible: true });
const goBack = (page: Page) => button(page, 'Tilbake').filter({ visible: true }).last().click();

/** Everything that the browser keeps for the app. */
const readStorage = (page: Page) => page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }]));

async function openTaxi(page: Page): Promise<void> {
  await tab(page, 'Søk og kjøp').click();
  await page.getByRole('button', { name: /^Taxi/ }).click();
  await button(page, 'Nå').click();
}

async function orderTaxi(page: Page): Promise<void> {
  await openTaxi(page);
  await chooseAddresses(page);
  await button(page, 'Bestill taxi').click();
  await offer(page).click();
  await approveInVipps(await openVipps(page));
  await expect(seen(page, 'Taxien er bestilt')).toBeVisible();
  await button(page, 'Gå til Hjem-skjermen').click();
}

async function rememberJourney(page: Page): Promise<void> {
  await tab(page, 'Søk og kjøp').click();
  await choosePlaces(page, 'Pilestredet 30', 'Hamar');
  await page
    .getByRole('button', { name: /^Fra .* Reisetid/ })
    .first()
    .click();
  await button(page, 'Husk reisen').click();
  await goBack(page);
  await goBack(page);
}

async function beginClaim(page: Page): Promise<void> {
  await tab(page, 'Hjem').click();
  await button(page, /Oslo S.*Drammen/)
    .first()
    .click();
  await button(page, 'Erstatning og prisavslag').click();
  await button(page, 'Forsinkelse eller innstilling').click();
  await button(page, 'Start').click();
  await radio(page, 'Ja, jeg kom fram').click();
}

async function signOut(page: Page): Promise<void> {
  await button(page, 'Meny').filter({ visible: true }).click();
  await button(page, 'Min profil').click();
  await button(page, 'Logg ut').click();
  await expect(button(page, 'Logg inn')).toBeVisible();
}

test('hides all of Kari’s data from Sven, and shows her tickets again when she returns', async ({ page, backend }) => {
  backend.reset('sampleTickets');
  beginScenario(backend.world, 'discounts');
  Object.assign(backend.world.toggles, { 'show-bookmark-itinerary': true, 'vis-nytt-refusjonsskjema': true });
  await startSignedIn(page);
  await orderTaxi(page);
  await rememberJourney(page);
  await beginClaim(page);
  while (await button(page, 'Tilbake').filter({ visible: true }).count()) await goBack(page);
  await expect(button(page, /^Til Hamar/)).toBeVisible();
  await button(page, 'Reis. Min oversikt').click();
  await expect(seen(page, 'Din personlige rabatt:')).toBeVisible();
  expect(await readStorage(page)).toMatch(/Kirkegata.*Pilestredet|Pilestredet.*Kirkegata/);

  await tab(page, 'Søk og kjøp').click();
  await signOut(page);
  await expect.poll(() => readStorage(page)).not.toMatch(/Kirkegata|Rosenveien|Pilestredet|Nordmann|kari@/);
  await signIn(page, () => button(page, 'Logg inn').click(), 'sven');
  await tab(page, 'Hjem').click();
  await expect(button(page, 'Endre Mine steder')).toBeVisible();
  await expect(page.getByText(/Din personlige rabatt|Til Hamar|Drammen|Kirkegata/)).toHaveCount(0);
  await openTaxi(page);
  await page.getByLabel('Fra', { exact: true }).click();
  await expect(button(page, 'Velg i kartet')).toBeVisible();
  await expect(page.getByText(/Kirkegata|Rosenveien/)).toHaveCount(0);
  await page.goto('/');

  await tab(page, 'Søk og kjøp').click();
  await signOut(page);
  await signIn(page, () => button(page, 'Logg inn').click());
  await tab(page, 'Hjem').click();
  await expect(button(page, /Oslo S.*Drammen/).first()).toBeVisible();
});
