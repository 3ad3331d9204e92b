import type { Page } from '@playwright/test';
import { getPeriodSales } from '../backend/orders/periodSales.ts';
import type { Backend } from '../backend/startBackend.ts';
import { expect, expectAccessible, startSignedIn, tab, test, testWithFailures } from './openApp.ts';
import { button, getBodies } from './purchase.ts';
import { fillPlaces } from './steps.ts';
import { inBrowser } from './Traveller.ts';
import { expectPrice, field, getPaidOrders, inOslo, payByCard, signInToPay } from './zoneTicket.ts';

test.use(inOslo);
testWithFailures.use(inOslo);

const SEASON_TICKETS = '/booking/api/period-ticket';
const SEARCHES = `${SEASON_TICKETS}/search`;
const ORDERS = `${SEASON_TICKETS}/create-order`;

const seen = (page: Page, name: string | RegExp) => button(page, name).filter({ visible: true });

async function openSeasonTickets(page: Page, kind: RegExp): Promise<void> {
  await tab(page, 'Søk og kjøp').click();
  await page.getByRole('button', { name: /^Periodebillett/ }).click();
  await expect(page.getByRole('heading', { name: 'Velg type periodebillett' })).toBeVisible();
  await seen(page, kind).click();
}

const chooseStops = (page: Page, from: string, to: string) =>
  fillPlaces(inBrowser(page), { 'Reise fra': from, 'Reise til': to });

const goOnTo = async (page: Page, heading: string) => {
  await seen(page, 'Fortsett').click();
  await expect(page.getByRole('heading', { name: heading }).filter({ visible: true }).last()).toBeVisible();
};

async function expectSeasonTicket(page: Page, backend: Backend): Promise<void> {
  await expect(tab(page, 'Hjem')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText('30-dagersbillett').filter({ visible: true }).first()).toBeVisible();
  expect(getPaidOrders(backend)).toHaveLength(1);
}

test('scrolls to the last stop found while the keyboard is open', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 500 });
  await page.goto('/');
  await openSeasonTickets(page, /^Tog/);
  await field(page, 'Reise fra').fill('st');
  await seen(page, /^Stavanger\. /).hover();
  await page.mouse.wheel(0, 300);
  await expect(seen(page, /^Bergen stasjon\. /)).toBeInViewport({ ratio: 1 });
});

test('a student buys a monthly ticket for the zone they are in', async ({ page, backend }) => {
  await page.goto('/');
  await openSeasonTickets(page, /^Vovav/);
  await expect(page.getByRole('radio', { name: /^Voksen 30 dager/ })).toHaveAttribute('aria-checked', 'true');
  await expectPrice(page, '900 kr');
  await expectAccessible(page);
  const searches = getBodies(backend, SEARCHES).length;
  await seen(page, '1 voksen.Endre reisende').click();
  await page.getByRole('radio', { name: /^Student/ }).click();
  await expectAccessible(page);
  await seen(page, 'Bekreft').click();
  await expectPrice(page, '540 kr');
  expect(getBodies(backend, SEARCHES)).toHaveLength(searches);
  await goOnTo(page, 'Oppsummering');
  await expectAccessible(page);
  await seen(page, 'Til betaling').click();
  await signInToPay(page);
  await payByCard(page);
  await expectSeasonTicket(page, backend);
  // Once it has ended, it is offered again.
  const stored = await page.evaluate(() => localStorage.getItem('purchased-season-tickets'));
  expect(JSON.parse(stored ?? '[]')).toMatchObject([
    { title: 'Sone 1', validTo: expect.stringMatching(/^2026-04-05/) },
  ]);
});

test('buys a monthly train ticket with a fixed seat', async ({ page, backend }) => {
  await page.goto('/');
  await tab(page, 'Søk og kjøp').click();
  await page.getByRole('button', { name: /^Periodebillett/ }).click();
  await expectAccessible(page);
  await seen(page, /^Tog/).click();
  await chooseStops(page, 'Oslo S', 'Drammen stasjon');
  await expectPrice(page, '2 100 kr');
  await seen(page, 'Fortsett').click();
  await expect(page.getByText('+300 kr')).toBeVisible();
  await page.getByRole('checkbox', { name: /Fast sete/ }).click();
  await expectPrice(page, '2 400 kr');
  await expectAccessible(page);
  await seen(page, 'Totalt: 2 400 kr.Prisdetaljer').click();
  await seen(page, 'Lukk skuff').click();
  await goOnTo(page, 'Oppsummering');
  await seen(page, 'Til betaling').click();
  await signInToPay(page);
  await payByCard(page);
  await expectSeasonTicket(page, backend);
  expect(getBodies(backend, ORDERS)).toHaveLength(2);
  expect(getBodies(backend, ORDERS)[1]).toMatchObject({ supplementProducts: [expect.any(String)] });
});

test('an employee gets a free season ticket without a payment', async ({ page, backend }) => {
  await startSignedIn(page, 'anne');
  await openSeasonTickets(page, /^Tog/);
  await chooseStops(page, 'Oslo S', 'Drammen stasjon');
  await expectPrice(page, '2 100 kr');
  await seen(page, '1 voksen.Endre reisende').click();
  await page.getByRole('radio', { name: /^Tjenestereise/ }).click();
  await seen(page, 'Bekreft').click();
  await expectPrice(page, '0 kr');
  await expect(page.getByText('Kun gyldig på tog.')).toBeVisible();
  await goOnTo(page, 'Oppsummering');
  await seen(page, 'Bestill').click();
  await expectSeasonTicket(page, backend);
});

test('buys a monthly bus ticket that starts tomorrow, with contact details', async ({ page, backend }) => {
  await page.goto('/');
  await openSeasonTickets(page, /^Tavo Buss/);
  await chooseStops(page, 'Bergen busstasjon', 'Voss');
  await seen(page, /^Torsdag, 5/).click();
  await page.getByRole('spinbutton', { name: 'Dato' }).press('ArrowDown');
  await page.getByRole('spinbutton', { name: 'Time' }).getByText('08', { exact: true }).click();
  await page.getByRole('spinbutton', { name: 'Minutt' }).getByText('00', { exact: true }).click();
  await seen(page, 'Bekreft').click();
  await expect(seen(page, 'Fredag, 6. mars, kl. 08:00')).toBeVisible();
  await goOnTo(page, 'Oppsummering');
  await seen(page, 'Fortsett').click();
  await signInToPay(page);
  await expect(page.getByRole('heading', { name: 'Kontaktinformasjon' })).toBeVisible();
  await expectAccessible(page);
  await seen(page, 'Til betaling').click();
  await expect(button(page, 'Betal med Visa')).toBeVisible();
  await expect(button(page, 'Legg til gavekort')).toHaveCount(0);
  await payByCard(page);
  await expectSeasonTicket(page, backend);
  const orders = backend.world.requests.filter(({ path }) => path.includes('/bus/order/'));
  expect(orders.map(({ method, body }) => [method, body])).toEqual([['PUT', { validFrom: '2026-03-06T08:00:00' }]]);
});

testWithFailures('orders no bus ticket if the traveller’s name can’t be saved', async ({ page, backend }) => {
  await startSignedIn(page);
  await openSeasonTickets(page, /^Tavo Buss/);
  await chooseStops(page, 'Bergen busstasjon', 'Voss');
  await goOnTo(page, 'Oppsummering');
  await goOnTo(page, 'Kontaktinformasjon');
  const firstName = page.getByRole('textbox', { name: 'Fornavn' });
  await firstName.fill('');
  await seen(page, 'Til betaling').click();
  await expect(page.getByText('Fyll inn navnet.')).toBeVisible();
  await firstName.fill('Karianne');
  backend.fail({ path: '/user/users/', method: 'POST', status: 500, times: 1 });
  await seen(page, 'Til betaling').click();
  await expect(page.getByText(/^Noe gikk galt da vi skulle lage din ordre/)).toBeVisible();
  await button(page, 'OK').click();
  await expect(firstName).toHaveValue('Karianne');
  const isOrder = ({ path }: { path: string }) => path.includes('/bus/order/');
  expect(backend.world.requests.filter(isOrder)).toEqual([]);

  backend.fail({
    path: `${SEASON_TICKETS}/bus/order/`,
    status: 409,
    json: { message: 'Du har allerede en billett' },
    times: 1,
  });
  await seen(page, 'Til betaling').click();
  await expect(page.getByText('Du har allerede en billett')).toBeVisible();
  await button(page, 'OK').click();
  await seen(page, 'Til betaling').click();
  await payByCard(page);
  await expectSeasonTicket(page, backend);
});

testWithFailures('shows a raised price before the payment', async ({ page, backend }) => {
  await page.goto('/');
  await openSeasonTickets(page, /^Tog/);
  await chooseStops(page, 'Oslo S', 'Drammen stasjon');
  await seen(page, 'Fortsett').click();
  await goOnTo(page, 'Oppsummering');
  backend.fail({ path: ORDERS, status: 409, json: { message: 'Du har allerede en billett' }, times: 1 });
  await seen(page, 'Til betaling').click();
  await expect(page.getByText('Du har allerede en billett')).toBeVisible();
  await button(page, 'OK').click();
  getPeriodSales(backend.world).surcharge = 900;
  await seen(page, 'Til betaling').click();
  await expect(page.getByText('Prisen er endret til 2 109 kr.').last()).toBeVisible();
  await expect(page.getByText('Logg inn for å fullføre kjøpet')).toHaveCount(0);
  await seen(page, 'Til betaling').dblclick();
  await signInToPay(page);
  await payByCard(page);
  await expectSeasonTicket(page, backend);
  expect(getBodies(backend, ORDERS)).toHaveLength(4);
});

testWithFailures(
  'shows a free ticket once the network is back, though the order’s answer was lost',
  async ({ page, backend }) => {
    await startSignedIn(page, 'anne');
    await openSeasonTickets(page, /^Tog/);
    await chooseStops(page, 'Oslo S', 'Drammen stasjon');
    await seen(page, '1 voksen.Endre reisende').click();
    await page.getByRole('radio', { name: /^Tjenestereise/ }).click();
    await seen(page, 'Bekreft').click();
    await goOnTo(page, 'Oppsummering');
    // The order is confirmed, but the app never learns about it.
    await page.route('**/confirm-zero-payment', async (route) => {
      const isFirst = backend.world.failures.length === 0;
      for (const path of ['/booking/api', '/user']) backend.fail({ path, method: 'GET', cut: true });
      if (isFirst) await route.fetch();
      await route.abort();
    });
    for (const _press of [1, 2]) {
      await seen(page, 'Bestill').click();
      await expect(page.getByText(/^Vi vet ikke om bestillingen gikk gjennom/)).toBeVisible();
      await seen(page, 'OK').click();
    }
    await expect(page.getByText(/^Betal med/)).toHaveCount(0);
    backend.world.failures.length = 0;
    await expectSeasonTicket(page, backend);
  },
);

testWithFailures(
  'updates old prices, and leads back to the search if the ticket is no longer sold',
  async ({ page, backend }) => {
    await startSignedIn(page);
    await openSeasonTickets(page, /^Tog/);
    await chooseStops(page, 'Oslo S', 'Drammen stasjon');
    await expectPrice(page, '2 100 kr');
    await seen(page, 'Fortsett').click();
    await goOnTo(page, 'Oppsummering');
    for (const time of ['08:00:00', '00:05:00']) {
      getPeriodSales(backend.world).offers.clear();
      await page.clock.fastForward(time);
      await seen(page, 'Til betaling').click();
      await expect(button(page, 'Betal med Visa')).toBeVisible();
      await button(page, 'Lukk skuff').click();
    }
    backend.fail({ path: ORDERS, status: 404, json: { message: 'Prisen finnes ikke lenger. Søk på nytt.' }, times: 2 });
    await seen(page, 'Til betaling').click();
    await expect(page.getByText('Prisen finnes ikke lenger. Søk på nytt.')).toBeVisible();
    await seen(page, 'OK').click();
    await expectPrice(page, '2 100 kr');
    await seen(page, 'Fortsett').click();
    await goOnTo(page, 'Oppsummering');
    await seen(page, 'Til betaling').click();
    await expect(button(page, 'Betal med Visa')).toBeVisible();
  },
);
