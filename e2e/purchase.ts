import type { Locator, Page } from '@playwright/test';
import { getSales } from '../backend/orders/orderStore.ts';
import { getPayments } from '../backend/orders/payments.ts';
import type { Backend } from '../backend/startBackend.ts';
import { expect, signIn, startSignedIn, tab } from './openApp.ts';
import { chooseTrainTicket, fillPlaces } from './steps.ts';
import { inBrowser } from './Traveller.ts';

// The steps of a purchase that several journeys share.

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
/** Ends all failures and presses the button until the content appears: the app may also retry by itself. */
export async function askAgain(
  page: Page,
  { world }: Backend,
  name: 'Prøv igjen' | 'Sjekk igjen',
  answer: Locator,
): Promise<void> {
  world.failures.length = 0;
  const shown = button(page, name).filter({ visible: true });
  await expect(async () => {
    if (await shown.isVisible()) await shown.click({ timeout: 5_000 });
    await expect(answer.first()).toBeVisible({ timeout: 10_000 });
  }).toPass();
}

export const radio = (page: Page, name: string) => page.getByRole('radio', { name: new RegExp(`^${name}\\b`) });

/** The total in the visible footer. Footers of covered screens still exist. */
export const expectTotal = (page: Page, price: string) =>
  expect(page.getByText(`Totalt${price}`, { exact: true }).filter({ visible: true })).toBeVisible();

export async function goOnTo(page: Page, step: string): Promise<void> {
  // The button ignores presses while the order is being changed.
  await button(page, 'Fortsett').and(page.locator(':not([aria-busy=true])')).click();
  await expect(page.getByRole('heading', { name: step })).toBeVisible();
}

/** Books the first of ten rides on a flex ticket for a chosen journey. */
export async function takeFirstRide(page: Page): Promise<void> {
  await button(page, 'Fortsett').click();
  await radio(page, 'Flexbillett').click();
  await goOnTo(page, 'Velg plass');
  await goOnTo(page, 'Kontaktinformasjon');
  await goOnTo(page, 'Oppsummering');
  await button(page, 'Bestill').click();
  await expect(page.getByText('1/10 reiser')).toBeVisible({ timeout: 15_000 });
}

export const journeys = (page: Page) => page.getByRole('button', { name: /^Fra .* Reisetid/ });

/** Chooses places on the search page, whose fields are still closed. */
export async function choosePlaces(page: Page, from: string, to: string): Promise<void> {
  await page.getByLabel('Reise fra').click();
  await fillPlaces(inBrowser(page), { 'Reise fra': from, 'Reise til': to });
}

/** Searches for journeys from the search page. */
export async function findJourneys(page: Page, from: string, to: string, isRoundTrip = false): Promise<void> {
  await choosePlaces(page, from, to);
  if (isRoundTrip) await page.getByText('Tur-retur').last().click();
  const filters = button(page, 'Bekreft filtervalg'); // only in Norway
  await filters.or(journeys(page).first()).first().waitFor();
  if (await filters.isVisible()) await filters.click();
}

/** Changes passengers and luggage in the settings of a visible search. */
export async function changeTravellers(page: Page, ...presses: string[]): Promise<void> {
  await button(page, /^Flere valg/).click();
  await button(page, '1 voksen').click();
  for (const press of presses) await button(page, press).click();
  await button(page, 'Lagre').click();
  await button(page, 'Bekreft filtervalg').click();
}

export async function chooseJourney(page: Page, isRoundTrip = false): Promise<void> {
  await journeys(page).first().click();
  await button(page, 'Fortsett').click();
  if (!isRoundTrip) return;
  await expect(page.getByRole('heading', { name: 'Velg retur' })).toBeVisible();
  await journeys(page).last().click();
  await button(page, 'Fortsett').click();
}

/** Finds a journey and begins to buy it. */
export async function beginPurchase(page: Page, from: string, to: string, isRoundTrip = false): Promise<void> {
  await startSignedIn(page);
  await findJourneys(page, from, to, isRoundTrip);
  await chooseJourney(page, isRoundTrip);
  await expect(page.getByRole('heading', { name: 'Velg billettype' })).toBeVisible();
}

export async function signInToBuy(page: Page): Promise<void> {
  await expect(page.getByText('Logg inn for å fullføre kjøpet')).toBeVisible();
  await signIn(page, () => button(page, 'Logg inn').click());
  await expect(page.getByRole('heading', { name: 'Velg billettype' })).toBeVisible();
}

/** Starts another purchase on the search page, for a user who is already signed in. */
export async function beginNextPurchase(page: Page, from: string, to: string): Promise<void> {
  for (const [field, place] of Object.entries({ 'Reise fra': from, 'Reise til': to })) {
    await page.getByLabel(field).filter({ visible: true }).fill(place);
    await page
      .getByRole('button', { name: `${place}. ` })
      .first()
      .click();
  }
  await button(page, 'Bekreft filtervalg').click();
  await page
    .getByRole('button', { name: /^Fra .* Reisetid/ })
    .first()
    .click();
  await button(page, 'Fortsett').click();
}

/** Chooses the cheapest ticket from Oslo to Bergen, up to the summary. */
export async function chooseCheapestTrain(page: Page): Promise<void> {
  await beginPurchase(page, 'Oslo S', 'Bergen stasjon');
  await chooseTrainTicket(inBrowser(page), 'Lavpris');
}

/** Presses a button on a web page within the app. The page slides in, and a press on a moving button gets lost. */
export async function pressInFrame(page: Page, name: string | RegExp): Promise<void> {
  const frame = page.locator('iframe');
  await expect(async () => {
    const place = await frame.boundingBox();
    await page.waitForTimeout(100);
    expect(await frame.boundingBox()).toEqual(place);
  }).toPass();
  await frame.contentFrame().getByRole('button', { name, exact: true }).first().click();
}

export const approve = (page: Page) => pressInFrame(page, 'Godkjenn');

/** Waits for the ticket on the home screen. On a slow machine it can exist before that section is rendered. */
export async function expectTicketAtHome(page: Page, options?: { timeout: number }): Promise<void> {
  const ticket = page.getByText('Kjøp er gjennomført').or(page.getByRole('button', { name: /Avgang .*Detaljer/ }));
  await expect(ticket.filter({ visible: true }).first()).toBeVisible(options);
}

/**
 * Checks the end of a purchase: the home screen with the ticket, there or on its way, and one charge for the one paid
 * order.
 */
export async function expectBought(page: Page, { world }: Backend, charges: number[]): Promise<void> {
  await expect(tab(page, 'Hjem')).toHaveAttribute('aria-selected', 'true');
  await expectTicketAtHome(page);
  const { orders, refusedDeletions } = getSales(world);
  expect([...orders.values()].map(({ status }) => status)).toEqual(['PAID']);
  expect(getPayments(world).charges.map(({ value }) => value)).toEqual(charges);
  expect(refusedDeletions).toEqual([]);
}

export const getBodies = ({ world }: Backend, path: string) =>
  world.requests.filter((request) => request.path.endsWith(path) && request.method === 'POST').map(({ body }) => body);
