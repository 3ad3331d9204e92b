import type { Page } from '@playwright/test';
import { getSales, isPaid } from '../backend/orders/orderStore.ts';
import { getPeriodSales } from '../backend/orders/periodSales.ts';
import type { Backend } from '../backend/startBackend.ts';
import { addFlexTicket } from '../backend/tickets/addFlexTicket.ts';
import { getFlexTickets } from '../backend/tickets/flexTickets.ts';
import {
  comeBack,
  expect,
  expectAccessible,
  restart,
  signIn,
  startOnHomeTab,
  startSignedIn,
  tab,
  test,
  testWithFailures,
} from './openApp.ts';
import { passTime } from './passTime.ts';
import { askAgain, button, findJourneys, getBodies, journeys, takeFirstRide } from './purchase.ts';

// In Sweden: tickets for a number of rides, and season tickets for trains.

const THURSDAY = { now: '2026-03-05T12:25:00Z' };
test.use(THURSDAY);
testWithFailures.use(THURSDAY);

const ORDERS = '/booking/api/flex-ticket/create-order';

const getPaidOrders = ({ world }: Backend) => [...getSales(world).orders.values()].filter(isPaid);

async function open(page: Page, ticket: 'Flexbillett' | 'Periodebillett', isSignedIn = true): Promise<void> {
  await page.addInitScript(() => localStorage.setItem('APP_REGION', '"sweden"'));
  await (isSignedIn ? startSignedIn(page) : page.goto('/'));
  await choose(page, ticket);
}

async function choose(page: Page, ticket: string): Promise<void> {
  await tab(page, 'Søk og kjøp').click();
  await page.getByRole('button', { name: new RegExp(`^${ticket}`) }).click();
  for (const [field, place] of Object.entries({ 'Reise fra': 'Stockholm C', 'Reise til': 'Uppsala C' })) {
    await page.getByRole('searchbox', { name: field }).last().fill(place);
    await page
      .getByRole('button', { name: new RegExp(`^${place}`) })
      .last()
      .click();
  }
}

/** Goes via the summary to the contact step. Signs in there if necessary. */
async function goToContact(page: Page, isSignedIn = true): Promise<void> {
  await button(page, 'Fortsett').click();
  await expect(page.getByRole('heading', { name: 'Oppsummering' })).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Fortsett').last().click();
  if (!isSignedIn) await signIn(page, () => button(page, 'Logg inn').click());
  await expect(page.getByRole('heading', { name: 'Kontaktinformasjon' })).toBeVisible();
}

const goToPayment = (page: Page) => button(page, 'Til betaling').click();

async function pay(page: Page, price: string): Promise<void> {
  await button(page, `Betal ${price}`).click();
  await button(page, 'Visa •••• 1234').click();
  await expect(tab(page, 'Hjem')).toHaveAttribute('aria-selected', 'true');
}

test('buys a flex ticket, and uses rides in both ways of buying', async ({ page, backend }) => {
  await open(page, 'Flexbillett', false);
  await expect(page.getByRole('radio', { name: 'Voksen 10 reiser. 950 kr' })).toBeVisible();
  await expectAccessible(page);
  await goToContact(page, false);
  await expectAccessible(page);
  await goToPayment(page);
  await pay(page, '950 kr');
  await expect(page.getByText('0/10 reiser')).toBeVisible({ timeout: 15_000 });
  expect(getPaidOrders(backend)).toHaveLength(1);
  expect(getBodies(backend, ORDERS)).toMatchObject([{ saleSource: 'SILVER_RAIL_OFFER' }]);

  await tab(page, 'Søk og kjøp').click();
  await findJourneys(page, 'Stockholm C', 'Uppsala C');
  await expect(page.getByText('Bruk flexbilletten').first()).toBeVisible();
  await journeys(page).first().click();
  await takeFirstRide(page);

  Object.assign(getSales(backend.world), { isOlderFlow: true });
  await tab(page, 'Søk og kjøp').click();
  await findJourneys(page, 'Stockholm C', 'Uppsala C');
  await journeys(page).first().click();
  await button(page, 'Fortsett').click();
  await button(page, 'Bestill').click();
  await expect(page.getByRole('heading', { name: 'Kontaktinformasjon' })).toBeVisible();
  await button(page, 'Bestill').last().click();
  await expect(page.getByText('God tur!')).toBeVisible();
  await expect(page.getByText('2/10 reiser').last()).toBeVisible();
  await button(page, 'Gå til Hjem-skjermen').click();

  await page.getByRole('button', { name: /^Gå til oversiktsside for flexbillett/ }).click();
  await expect(page.getByText('13:37—14:15').first()).toBeVisible();
  await expect(page.getByText('Gyldig til lørdag, 5. september, kl. 13:25')).toBeVisible();
  await expectAccessible(page);
});

test('shows a paid flex ticket once it is issued, even after a restart', async ({ page, backend }) => {
  backend.world.timeToIssue = 3_600_000;
  await open(page, 'Flexbillett');
  await goToContact(page);
  await goToPayment(page);
  await button(page, 'Betal 950 kr').click();
  await button(page, 'Visa •••• 1234').click();
  await expect.poll(() => getPaidOrders(backend)).toHaveLength(1);
  await restart(page);
  await tab(page, 'Hjem').click();
  await expect(page.getByRole('progressbar', { name: 'Laster' }).filter({ visible: true })).toHaveCount(1);
  for (const ticket of getFlexTickets(backend.world)) ticket.readyFrom = 0;
  await expect(page.getByText('0/10 reiser')).toBeVisible();
  await expect(page.getByRole('progressbar', { name: 'Laster' }).filter({ visible: true })).toHaveCount(0);
});

test('shows and offers a flex ticket bought on another phone when the traveller comes back', async ({
  page,
  backend,
}) => {
  await page.addInitScript(() => localStorage.setItem('APP_REGION', '"sweden"'));
  const looked = page.waitForResponse(/flex-ticket-orders$/);
  await startOnHomeTab(page);
  await looked;
  addFlexTicket(backend.world);
  await passTime(page, backend, 0.1);
  await comeBack(page);
  await expect(page.getByText('0/10 reiser')).toBeVisible();
  await tab(page, 'Søk og kjøp').click();
  await findJourneys(page, 'Stockholm C', 'Uppsala C');
  await expect(page.getByText('Bruk flexbilletten').first()).toBeVisible();
});

test('buys a season ticket for trains in Sweden', async ({ page, backend }) => {
  await open(page, 'Periodebillett');
  await expect(page.getByRole('radio', { name: 'Voksen 30 dager. 1 520 kr' })).toBeVisible();
  await expectAccessible(page);
  await goToContact(page);
  await goToPayment(page);
  await pay(page, '1 520 kr');
  await expect(page.getByText(/30-dagersbillett/).filter({ visible: true })).toHaveCount(1);
  expect(getPaidOrders(backend)).toHaveLength(1);
});

testWithFailures('shows every failure and a changed price before the payment', async ({ page, backend }) => {
  await open(page, 'Flexbillett');
  await goToContact(page);
  await page.getByLabel('Etternavn').fill('Hansen');
  backend.fail({ path: '/user/users', method: 'POST', status: 500, times: 1 });
  await goToPayment(page);
  await expect(page.getByText(/^Noe gikk galt da vi skulle lage din ordre/)).toBeVisible();
  await button(page, 'OK').click();
  await expect(page.getByLabel('Etternavn')).toHaveValue('Hansen');
  expect(getBodies(backend, ORDERS)).toHaveLength(0);

  backend.fail({ path: ORDERS, status: 409, json: { message: 'Du har allerede en billett' }, times: 1 });
  await goToPayment(page);
  await expect(page.getByText('Du har allerede en billett')).toBeVisible();
  await button(page, 'OK').click();

  // More expensive than in the search: the app says so first, and the next press pays.
  getPeriodSales(backend.world).surcharge = 900;
  await goToPayment(page);
  await expect(page.getByText('Prisen er endret til 959 kr.').last()).toBeVisible();
  await button(page, 'Til betaling').dblclick();
  await pay(page, '959 kr');
  await expect(page.getByText('0/10 reiser')).toBeVisible({ timeout: 15_000 });
  expect(getPaidOrders(backend)).toHaveLength(1);
});

testWithFailures('buys no second ticket while the first payment is unconfirmed', async ({ page, backend }) => {
  await open(page, 'Flexbillett');
  await goToContact(page);
  await goToPayment(page);
  await button(page, 'Betal 950 kr').click();
  backend.fail({ path: '/booking/api/orders', method: 'GET', cut: true });
  await button(page, 'Visa •••• 1234').click();
  await expect(page.getByText('Vi vet ikke om betalingen gikk gjennom.')).toBeVisible({ timeout: 40_000 });
  await page.mouse.click(195, 20);
  for (const step of ['Kontaktinformasjon', 'Oppsummering', 'Flexbillett']) {
    await expect(page.getByRole('heading', { name: step })).toBeVisible();
    await button(page, 'Tilbake').last().click();
  }
  await choose(page, 'Flexbillett');
  await button(page, 'Fortsett').click();
  await button(page, 'Fortsett').last().click();
  await goToPayment(page);
  await expect(page.getByText('Vi vet ikke om betalingen gikk gjennom.')).toBeVisible({ timeout: 40_000 });
  expect(getBodies(backend, ORDERS)).toHaveLength(1);
  await askAgain(page, backend, 'Sjekk igjen', page.getByText('0/10 reiser'));
  expect(getPaidOrders(backend)).toHaveLength(1);
});
