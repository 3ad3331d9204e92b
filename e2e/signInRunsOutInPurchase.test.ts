import type { Page } from '@playwright/test';
import {
  expect,
  expectAccessible,
  restart,
  returnLater,
  seenText,
  signIn,
  startOnHomeTab,
  startSignedIn,
  tab,
  testWithFailures as test,
  waitUntilStored,
} from './openApp.ts';
import { approveInVipps, chooseAddresses, offer, openVipps } from './orderTaxi.ts';
import { button, chooseJourney, findJourneys, journeys, signInToBuy } from './purchase.ts';
import {
  addSeasonTicket,
  expectPrice,
  expectZoneTicket,
  goToPayment,
  inOslo,
  openZoneTickets,
  payByCard,
  signInToPay,
} from './zoneTicket.ts';

// Travellers whose login ends during a purchase sign in on the spot and keep their choices.

test.use(inOslo);

const expectPayment = (page: Page) => expect(button(page, 'Betal med Visa')).toBeEnabled();

const openRenewal = async (page: Page) => {
  await button(page, /30-dagersbillett/).click();
  await button(page, 'Forny periodebillett').click();
  await expect(page.getByRole('heading', { name: 'Bekreft kjøp' })).toBeVisible();
};

for (const [what, open] of [
  ['a zone ticket', openZoneTickets],
  ['a renewal', openRenewal],
] as const) {
  test(`continues buying ${what} if the sign-in runs out before or during the payment`, async ({ page, backend }) => {
    addSeasonTicket(backend, 2);
    await startOnHomeTab(page);
    await open(page);
    await returnLater(page, backend);
    await goToPayment(page);
    await signInToPay(page);
    await expectPayment(page);
    await returnLater(page, backend);
    await expectAccessible(page);
    await signInToPay(page);
    await expectPayment(page);
  });
}

test('continues a renewal in Sweden if the sign-in runs out during the payment', async ({ page, backend }) => {
  await page.addInitScript(() => localStorage.setItem('APP_REGION', '"sweden"'));
  const operator = { id: 'TAVO_TOG', displayName: 'Tavo' };
  addSeasonTicket(backend, 2, { operator }, { value: 152_000, currency: 'SEK' });
  await startOnHomeTab(page);
  await openRenewal(page);
  await goToPayment(page);
  await expect(button(page, 'Betal 1 520 kr')).toBeEnabled();
  await returnLater(page, backend);
  await signInToPay(page);
  await expect(button(page, 'Betal 1 520 kr')).toBeEnabled();
});

async function startWithOldLogin(page: Page): Promise<void> {
  await startOnHomeTab(page);
  await expect(button(page, /30-dagersbillett/)).toBeVisible();
  await waitUntilStored(page);
  await page.evaluate(() => window.sessionStorage.removeItem('keychain.loginInfo'));
  await restart(page);
}

test('asks travellers with an old login to sign in during a purchase, and continues', async ({ page, backend }) => {
  addSeasonTicket(backend, 20);
  await startWithOldLogin(page);
  await button(page, 'Ikke nå').click();
  await tab(page, 'Søk og kjøp').click();
  await findJourneys(page, 'Oslo S', 'Bergen stasjon');
  await chooseJourney(page);
  await expect(page.getByText('Logg inn for å fullføre kjøpet')).toBeVisible();
  await page.keyboard.press('Escape');
  await button(page, 'Lukk').click();
  await tab(page, 'Hjem').click();
  await expect(button(page, /30-dagersbillett/)).toBeVisible(); // the ticket on the phone needs no login

  await openZoneTickets(page);
  await goToPayment(page);
  await signInToPay(page);
  await payByCard(page);
  await expectZoneTicket(page, backend, 'Sone 1');

  await startWithOldLogin(page);
  await openTaxiPrices(page);
  await signInToOrderTaxi(page);
  await approveInVipps(await openVipps(page));
  await expect(seenText(page, 'Taxien er bestilt')).toBeVisible();

  await startWithOldLogin(page);
  await tab(page, 'Søk og kjøp').click();
  await findJourneys(page, 'Oslo S', 'Bergen stasjon', true);
  await chooseJourney(page, true);
  await signInToBuy(page);
  await expect(page.getByRole('heading', { name: 'Retur' })).toBeVisible();
});

test('asks travellers with an old login to sign in before a renewal', async ({ page, backend }) => {
  addSeasonTicket(backend, 2);
  await startWithOldLogin(page);
  await button(page, 'Ikke nå').click();
  await button(page, /30-dagersbillett/).click();
  await button(page, 'Forny periodebillett').click();
  await expect(page.getByText('Logg inn på nytt')).toBeVisible();
  await signIn(page, () => button(page, 'Logg inn').click());
  await expect(page.getByText('Logg inn på nytt')).toBeHidden();
  await button(page, 'Forny periodebillett').click();
  await expect(page.getByRole('heading', { name: 'Bekreft kjøp' })).toBeVisible();
});

test('sells both ways if the sign-in runs out after both were chosen', async ({ page, backend }) => {
  await startSignedIn(page);
  await findJourneys(page, 'Oslo S', 'Bergen stasjon', true);
  await journeys(page).first().click();
  await button(page, 'Fortsett').click();
  await expect(page.getByRole('heading', { name: 'Velg retur' })).toBeVisible();
  await journeys(page).last().click();
  await expect(button(page, 'Fortsett')).toBeVisible();
  await returnLater(page, backend);
  await button(page, 'Velg utreise').click();
  await button(page, /Oslo S.*Bergen stasjon/).click();
  await chooseJourney(page, true);
  await signInToBuy(page);
  await expect(page.getByRole('heading', { name: 'Retur' })).toBeVisible();
});

test('sells both ways if the sign-in runs out at the outward journey', async ({ page, backend }) => {
  await startSignedIn(page);
  await findJourneys(page, 'Oslo S', 'Bergen stasjon', true);
  await journeys(page).first().click();
  await expect(button(page, 'Fortsett')).toBeVisible();
  await returnLater(page, backend);
  await button(page, 'Fortsett').click();
  await expect(page.getByRole('heading', { name: 'Velg retur' })).toBeVisible();
  await journeys(page).last().click();
  await button(page, 'Fortsett').click();
  await signInToBuy(page);
  await expect(page.getByRole('heading', { name: 'Retur' })).toBeVisible();
});

async function openTaxiPrices(page: Page): Promise<void> {
  await tab(page, 'Søk og kjøp').click();
  await button(page, /^Taxi/).click();
  await button(page, 'Nå').click();
  await chooseAddresses(page);
  await button(page, 'Bestill taxi').click();
  await expect(offer(page)).toBeVisible();
}

async function signInToOrderTaxi(page: Page): Promise<void> {
  await offer(page).click();
  await signIn(page, () => button(page, 'Logg inn').last().click());
  await expect(page.getByText('Logg inn for å bestille taxi')).toHaveCount(0);
  await offer(page).click();
}

test('keeps the addresses of a taxi for the same traveller only', async ({ page, backend }) => {
  await startOnHomeTab(page);
  await openTaxiPrices(page);
  await returnLater(page, backend);
  await signInToOrderTaxi(page);
  await expect(button(page, 'Betal med Vipps')).toBeVisible();
  await button(page, 'Tilbake').filter({ visible: true }).last().click();
  await returnLater(page, backend);
  await offer(page).click();
  await signIn(page, () => button(page, 'Logg inn').last().click(), 'sven');
  await expect(tab(page, 'Søk og kjøp')).toBeVisible();
  await expect(page.getByText(/Rosenveien/)).toHaveCount(0);
});

test('continues buying extra zones after the next sign-in', async ({ page, backend }) => {
  addSeasonTicket(backend, 20);
  await startOnHomeTab(page);
  await tab(page, 'Søk og kjøp').click();
  await page.getByRole('button', { name: /^Ekstra soner/ }).click();
  await button(page, 'Sone 12').click();
  await expectPrice(page, '31 kr');
  await returnLater(page, backend);
  await expect(page.getByText(/^Du er logget ut\. Logg inn for å kjøpe ekstra soner/)).toBeVisible();
  await expectAccessible(page);
  await signIn(page, () => button(page, 'Logg inn').click());
  await expectPrice(page, '31 kr');
});
