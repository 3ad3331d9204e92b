import type { Page } from '@playwright/test';
import type { Backend } from '../backend/startBackend.ts';
import { buyTrip } from '../backend/tickets/buyTrip.ts';
import {
  closeApp,
  expect,
  expectAccessible,
  openMenu,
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
import { chooseOffer } from './orderTaxi.ts';
import { button, choosePlaces, journeys, radio } from './purchase.ts';
import { fillPlaces } from './steps.ts';
import { inBrowser } from './Traveller.ts';

// When a login ends by itself, every interrupted screen says why and leads back to where the traveller can continue.

const logIn = (page: Page) => button(page, 'Logg inn').filter({ visible: true });

async function returnSignedOut(page: Page, backend: Backend): Promise<void> {
  await returnLater(page, backend);
  await expect(page.getByText('Du er logget ut', { exact: true })).toBeVisible();
  await button(page, 'OK').click();
}

test('ends a claim if the sign-in runs out, and says why', async ({ page, backend }) => {
  backend.reset('sampleTickets');
  backend.world.toggles['vis-nytt-refusjonsskjema'] = true;
  await startOnHomeTab(page);
  await button(page, /Oslo S.*Drammen/)
    .first()
    .click();
  await button(page, 'Erstatning og prisavslag').click();
  await button(page, 'Forsinkelse eller innstilling').click();
  await button(page, 'Start').click();
  await radio(page, 'Ja, jeg kom fram').click();
  await returnSignedOut(page, backend);
  await expect(page.getByRole('heading', { name: 'Reisen din' })).toBeVisible();
  await expect(page.getByText(/% fullført/).filter({ visible: true })).toHaveCount(0);
});

const signedOut = (page: Page) => page.getByText(/^Du er logget ut\. Logg inn for å /).filter({ visible: true });

async function endLogin(page: Page, backend: Backend): Promise<void> {
  await returnLater(page, backend);
  await expect(signedOut(page)).toBeVisible();
}

for (const [list, content] of [
  ['Mine billetter og reiser', /Oslo S.*Drammen/],
  ['Togvarsler', 'Legg til'],
  ['Familie og venner', 'Legg til'],
  ['Mine steder', 'Legg til'],
] as const) {
  test(`"${list}" says that the sign-in has run out, and shows its content after the next one`, async ({
    page,
    backend,
  }) => {
    backend.reset('sampleTickets');
    await startOnHomeTab(page);
    await openMenu(page);
    await button(page, list).click();
    const own = button(page, content).filter({ visible: true }).first();
    await expect(own).toBeVisible();
    await endLogin(page, backend);
    await expect(own).toHaveCount(0);
    await expectAccessible(page);
    await signIn(page, () => logIn(page).click());
    await expect(own).toBeVisible();
    await expect(signedOut(page)).toHaveCount(0);
  });
}

test('keeps what was typed about a companion for the same traveller only', async ({ page, backend }) => {
  await startOnHomeTab(page);
  await openMenu(page);
  await button(page, 'Familie og venner').click();
  await button(page, 'Legg til').click();
  const name = page.getByLabel('Skriv inn navn').filter({ visible: true });
  await name.fill('Bestemor');
  await endLogin(page, backend);
  await expect(name).toHaveCount(0);
  await signIn(page, () => logIn(page).click());
  await expect(name).toHaveValue('Bestemor');
  await endLogin(page, backend);
  await signIn(page, () => logIn(page).click(), 'sven');
  await expect(name).toHaveValue('');
});

test('keeps a typed ticket code for the same traveller only', async ({ page, backend }) => {
  await startOnHomeTab(page);
  await openMenu(page);
  await button(page, 'Mine billetter og reiser').click();
  const code = page.getByLabel('Kode', { exact: true }).filter({ visible: true });
  await button(page, 'Hent billett med kode').click();
  await code.fill('ABC123DEF');
  await endLogin(page, backend);
  await signIn(page, () => logIn(page).click());
  await expect(code).toHaveValue('ABC123DEF');
  await endLogin(page, backend);
  await signIn(page, () => logIn(page).click(), 'sven');
  await expect(button(page, 'Hent billett med kode')).toBeVisible();
  await expect(code).toHaveCount(0);
});

test('keeps unsaved changes of the profile for the next sign-in', async ({ page, backend }) => {
  await startOnHomeTab(page);
  await openMenu(page);
  await button(page, 'Min profil').click();
  await button(page, 'Min informasjon').click();
  const name = page.getByLabel('Fornavn').filter({ visible: true });
  await name.fill('Karianne');
  await endLogin(page, backend);
  await expect(name).toHaveCount(0);
  await expectAccessible(page);
  await signIn(page, () => logIn(page).click());
  await expect(name).toHaveValue('Karianne');
  await button(page, 'Lagre').filter({ visible: true }).click();
  await expect(seenText(page, 'Kundeinformasjon er oppdatert!')).toBeVisible();
});

test('an open drawer doesn’t cover other screens after the sign-in has run out', async ({ page, backend }) => {
  await startOnHomeTab(page);
  await openMenu(page);
  await button(page, 'Min profil').click();
  await button(page, 'Min informasjon').click();
  await button(page, /^Fødselsdag/)
    .filter({ visible: true })
    .click();
  await endLogin(page, backend);
  await page.setViewportSize({ width: 844, height: 390 }); // re-renders the hidden screen
  await page.evaluate(() => localStorage.setItem('tavo.push', 'tab/taxi'));
  await expect(button(page, 'Nå')).toBeVisible();
  await expectAccessible(page);
});

test('keeps the purchase of a season ticket, with the typed name, for the next sign-in', async ({ page, backend }) => {
  await startSignedIn(page);
  await button(page, /^Periodebillett/).click();
  const press = (name: string | RegExp) => button(page, name).filter({ visible: true }).click();
  await press(/^Tavo Buss/);
  await fillPlaces(inBrowser(page), { 'Reise fra': 'Bergen busstasjon', 'Reise til': 'Voss' });
  for (const step of ['Oppsummering', 'Kontaktinformasjon']) {
    await press('Fortsett');
    await expect(page.getByRole('heading', { name: step }).filter({ visible: true }).last()).toBeVisible();
  }
  const firstName = page.getByRole('textbox', { name: 'Fornavn' });
  await firstName.fill('Karianne');
  await endLogin(page, backend);
  await expect(firstName).toHaveCount(0);
  await expectAccessible(page);
  await signIn(page, () => logIn(page).click());
  await expect(firstName).toHaveValue('Karianne');
  await press('Til betaling');
  await expect(button(page, 'Betal med Visa')).toBeVisible();
});

test('keeps an employee’s order of a free season ticket for the next sign-in', async ({ page, backend }) => {
  await startSignedIn(page, 'anne');
  await button(page, /^Periodebillett/).click();
  const press = (name: string | RegExp) => button(page, name).filter({ visible: true }).click();
  await press(/^Tog/);
  await fillPlaces(inBrowser(page), { 'Reise fra': 'Oslo S', 'Reise til': 'Drammen stasjon' });
  await press('1 voksen.Endre reisende');
  await radio(page, 'Tjenestereise').click();
  await press('Bekreft');
  await press('Fortsett');
  await expect(button(page, 'Bestill').filter({ visible: true })).toBeVisible();
  await endLogin(page, backend);
  await expectAccessible(page);
  await signIn(page, () => logIn(page).click(), 'anne');
  await press('Bestill');
  await expect(page.getByText(/30-dagersbillett/).filter({ visible: true })).toBeVisible();
});

test('shows a ticket bought three weeks ago after a new sign-in', async ({ page, backend: { world } }) => {
  await buyTrip(world, { from: 'OSL', to: 'HAM', date: '2027-01-12T13:00:00' });
  const ticket = button(page, /Oslo S.*Hamar/).first();
  await startOnHomeTab(page);
  await expect(ticket).toBeVisible();
  await waitUntilStored(page);
  await closeApp(page);
  const day = new Date('2027-01-12T11:00:00Z');
  const shift = day.getTime() - world.now().getTime();
  const { now } = world;
  world.now = () => new Date(now().getTime() + shift);
  await page.clock.setSystemTime(day);
  await page.goto('/');
  await expect(signedOut(page)).toBeVisible();
  await restart(page);
  await expect(signedOut(page)).toBeVisible();
  await expectAccessible(page);
  await signIn(page, () => logIn(page).click());
  await expect(ticket).toBeVisible();
  await expect(signedOut(page)).toHaveCount(0);
});

test('shows the tickets after the next sign-in, even if the network fails for a moment', async ({ page, backend }) => {
  backend.reset('sampleTickets');
  await startOnHomeTab(page);
  await endLogin(page, backend);
  for (const address of ['**/oauth2/v2.0/token', '**/user/users/100001?*'])
    await page.route(address, (route) => route.abort(), { times: 2 });
  await signIn(page, () => logIn(page).click());
  await expect(button(page, /Oslo S.*Drammen/).first()).toBeVisible();
});

test('lets another traveller pick up a sent ticket after Kari’s sign-in has run out', async ({ page, backend }) => {
  await buyTrip(backend.world, { from: 'OSL', to: 'HAM', date: '2026-12-23T13:00:00' });
  await startOnHomeTab(page);
  await endLogin(page, backend);
  await page.goto('/hjem/ABC-123-DEF');
  await expect(page.getByText('Logg inn for å hente billett')).toBeVisible();
  await signIn(page, () => logIn(page).last().click(), 'sven');
  await button(page, 'Hent billett').click();
  await expect(button(page, /Oslo S.*Hamar/).first()).toBeVisible();
});

for (const [kind, scenario, name] of [
  ['a ticket', 'sampleTickets', /^Reise: Oslo S/],
  ['a ticket of the older kind', 'olderTickets', /^Enkeltbillett: Oslo S/],
] as const) {
  test(`keeps showing ${kind} during an inspection if the sign-in runs out`, async ({ page, backend }) => {
    backend.reset(scenario);
    await startOnHomeTab(page);
    await button(page, 'Vis billett').click();
    await button(page, name).click();
    const ticket = page.getByText('Voksen', { exact: true }).filter({ visible: true }).first();
    await expect(ticket).toBeVisible();
    await returnLater(page, backend);
    await expect(page.getByText(/^Du er logget ut\. Logg inn for å /)).toBeAttached();
    await expect(ticket).toBeVisible();
  });
}

test('hides what a cancellation would refund until the traveller signs in again', async ({ page, backend }) => {
  backend.reset('sampleTickets');
  await startOnHomeTab(page);
  await button(page, /Oslo S.*Drammen/)
    .first()
    .click();
  await button(page, 'Avbestill').click();
  const answer = page.getByRole('heading', { name: 'Reisen kan ikke avbestilles i appen' });
  await expect(answer).toBeVisible();
  await endLogin(page, backend);
  await expect(answer).toBeHidden();
  await signIn(page, () => logIn(page).click());
  await expect(answer).toBeVisible();
});

for (const [way, goThere] of [
  [
    'to buy the journey back',
    async (page, endItsLogin) => {
      await endItsLogin();
      await button(page, 'Kjøp returreise').click();
      await journeys(page).filter({ visible: true }).first().click();
      await button(page, 'Fortsett').filter({ visible: true }).click();
      await expect(page.getByText('Logg inn for å fullføre kjøpet')).toBeVisible();
    },
  ],
  [
    'to cancel it',
    async (page, endItsLogin) => {
      await button(page, 'Avbestill').click();
      await endItsLogin();
    },
  ],
] satisfies [string, (page: Page, endItsLogin: () => Promise<void>) => Promise<void>][]) {
  test(`closes a trip that Kari left open when Sven signs in ${way}`, async ({ page, backend }) => {
    backend.reset('sampleTickets');
    await startOnHomeTab(page);
    await button(page, /Oslo S.*Drammen/)
      .first()
      .click();
    const code = page.getByText('Referansekode:'); // anybody who has it can take the ticket
    await expect(code).toBeVisible();
    await goThere(page, () => returnLater(page, backend));
    await signIn(page, () => logIn(page).last().click(), 'sven');
    await expect(code).toHaveCount(0);
    const back = button(page, 'Tilbake').filter({ visible: true });
    // The purchase may continue while the button is being pressed.
    await expect(async () => {
      if (await back.count()) await back.last().click({ timeout: 5_000 });
      await expect(back).toHaveCount(0, { timeout: 1_000 });
    }).toPass();
    await expect(tab(page, 'Hjem')).toBeVisible();
  });
}

test('keeps a bookmarked journey for its traveller, hidden from others who sign in', async ({ page, backend }) => {
  backend.world.toggles['show-bookmark-itinerary'] = true;
  backend.world.tokenLifetime = 300;
  await startSignedIn(page);
  await choosePlaces(page, 'Oslo S', 'Hamar');
  await button(page, /12:48.*Reisetid/).click();
  await button(page, 'Husk reisen').click();
  await button(page, 'Tilbake').filter({ visible: true }).click();
  await button(page, 'Tilbake').filter({ visible: true }).click();
  await tab(page, 'Hjem').click();
  const journey = button(page, /^Til Hamar/);
  await expect(journey).toBeVisible();
  await endLogin(page, backend);
  await expect(journey).toHaveCount(0);
  await restart(page);
  await tab(page, 'Hjem').click();
  await signIn(page, () => logIn(page).click(), 'sven');
  await expect(button(page, 'Endre Mine steder')).toBeVisible();
  await expect(journey).toHaveCount(0);
  await endLogin(page, backend);
  await signIn(page, () => logIn(page).click());
  await expect(journey).toBeVisible();
});

test('ends a taxi order if the sign-in runs out, and says why', async ({ page, backend }) => {
  await chooseOffer(page);
  await returnSignedOut(page, backend);
  await expect(tab(page, 'Hjem')).toBeVisible();
  await expect(button(page, 'Betal med Vipps').filter({ visible: true })).toHaveCount(0);
});
