import type { Page } from '@playwright/test';
import { getSales } from '../backend/orders/orderStore.ts';
import { getPeriodSales } from '../backend/orders/periodSales.ts';
import { beginScenario } from '../backend/scenarios.ts';
import type { Backend } from '../backend/startBackend.ts';
import { expect, expectAccessible, returnLater, startOnHomeTab, tab, testWithFailures as test } from './openApp.ts';
import { approve, askAgain, button, expectBought, getBodies } from './purchase.ts';
import {
  addSeasonTicket,
  countOrders,
  expectPrice,
  expectZoneTicket,
  field,
  getPaidOrders,
  goToPayment,
  inOslo,
  openZoneTickets,
  payByCard,
  payWithoutAnswer,
} from './zoneTicket.ts';

// Buying again: from the front page, by renewing a ticket from its details, and by adding zones to it.

test.use(inOslo);

const RENEWALS = '/booking/api/period-ticket/renew';

const pay = (page: Page) => button(page, 'Til betaling').click();

const readStored = (page: Page, key: string) =>
  page.evaluate((name) => JSON.parse(localStorage.getItem(name) ?? '[]'), key);

/** Opens the front page for a traveller whose season ticket has ended. Returns the card to buy it again. */
async function openEndedTicket(page: Page, backend: Backend) {
  addSeasonTicket(backend, -3);
  const ended = { orderId: 'ENT-900180', validTo: '2026-03-02T12:25:00.000Z', title: 'Sone 1' };
  await page.addInitScript((ticket) => localStorage.setItem('purchased-season-tickets', JSON.stringify([ticket])), {
    ...ended,
    description: '30-dagersbillett',
    saleSystem: 'ENTUR',
  });
  await startOnHomeTab(page);
  await tab(page, 'Søk og kjøp').click();
  return button(page, 'Sone 1. 30-dagersbillett');
}

test('warns before buying a season ticket again that was renewed on another phone', async ({ page, backend }) => {
  await (await openEndedTicket(page, backend)).click();
  await expect(page.getByRole('heading', { name: 'Gjenta kjøp' })).toBeVisible();
  addSeasonTicket(backend, 28, { orderId: 'VOV-456-AVS', ticketId: '900181' });
  await pay(page);
  await expect(page.getByText('Du har allerede en periodebillett for disse dagene.')).toBeVisible();
  expect(getPaidOrders(backend)).toEqual([]);
});

test('buys an ended season ticket again from the front page, with a later start', async ({ page, backend }) => {
  const card = await openEndedTicket(page, backend);
  await expectAccessible(page);
  backend.fail({ path: RENEWALS, status: 409, json: { message: 'Du har allerede en billett' }, times: 1 });
  await card.click();
  await expect(page.getByText('Du har allerede en billett')).toBeVisible();
  await button(page, 'OK').click();
  await card.dblclick();
  await expect(page.getByRole('heading', { name: 'Gjenta kjøp' })).toBeVisible();
  await expect(page.getByText(/13:\d\d \(nå\)/)).toBeVisible();
  expect(getBodies(backend, RENEWALS)).toHaveLength(2);
  await expectAccessible(page);

  await button(page, 'Endre starttidspunkt').click();
  await page.getByText('Reis senere').click();
  await page.getByText('fr. 6. mars').click();
  await button(page, 'Bekreft').click();
  await expect(page.getByText(/^6\. mars, kl\.\s13:\d\d$/)).toBeVisible();
  await pay(page);
  await payByCard(page);
  await expect(tab(page, 'Hjem')).toHaveAttribute('aria-selected', 'true');
  await expect(button(page, /30-dagersbillett/)).toBeVisible();
  expect(getPaidOrders(backend)).toMatchObject([{ value: 90_000 }]);
  expect(getBodies(backend, RENEWALS)).toHaveLength(3); // the refused one, the first, and that of the new start
  expect(getPaidOrders(backend)[0]?.period?.product.validFrom).toMatch(/^2026-03-06T13:/);
});

test('a season ticket is renewed from its details', async ({ page, backend }) => {
  addSeasonTicket(backend, 2);
  await startOnHomeTab(page);
  await button(page, /30-dagersbillett/).click();
  await expectAccessible(page);
  await button(page, 'Forny periodebillett').click();
  await expect(page.getByRole('heading', { name: 'Bekreft kjøp' })).toBeVisible();
  await expect(page.getByRole('radio', { name: 'Start når den aktive' })).toBeChecked();
  await expect(page.getByText('7. mars, kl. 13:25')).toBeVisible();
  await page.getByRole('radio', { name: 'Velg annet tidspunkt' }).click();
  await expectAccessible(page);
  // An order that has been open for longer isn't paid itself; a new one is made.
  await page.clock.fastForward('02:00');
  getPeriodSales(backend.world).surcharge = 900;
  await pay(page);
  await expect(page.getByText('Prisen er endret til 909 kr.').last()).toBeVisible();
  expect(getPaidOrders(backend)).toEqual([]);
  await pay(page);
  await payByCard(page);
  await expect(tab(page, 'Hjem')).toHaveAttribute('aria-selected', 'true');
  await expect(button(page, /30-dagersbillett/)).toHaveCount(2);
  expect(getPaidOrders(backend)).toMatchObject([{ value: 90_900 }]);
  const [order] = getPaidOrders(backend);
  expect(await readStored(page, 'purchased-season-tickets')).toMatchObject([
    { orderId: `entur-${order?.id}`, title: 'Sone 1', validTo: expect.stringMatching(/^2026-04-07T11:2/) },
  ]);

  // The old ticket can still be renewed. A traveller who forgot that it was must not pay for the same days again.
  await button(page, /30-dagersbillett/)
    .first()
    .click();
  await button(page, 'Forny periodebillett').click();
  await pay(page);
  await expect(page.getByText('Du har allerede en periodebillett for disse dagene.')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Fortsett kjøpet').click();
  await expect(button(page, 'Betal med Visa')).toBeVisible();
});

test('adds extra zones to a season ticket for one journey', async ({ page, backend }) => {
  addSeasonTicket(backend, 20);
  const information = { ticketDescription: '7-dagersbillett', zones: ['Sone 4N'], isEligibleForExtraZones: true };
  addSeasonTicket(backend, 5, { orderId: 'VOV-456-AVS', ticketId: '900181', information });
  await startOnHomeTab(page);
  await tab(page, 'Søk og kjøp').click();
  await page.getByRole('button', { name: /^Ekstra soner/ }).click();
  await expect(field(page, 'Reise fra')).toHaveValue('Min posisjon');
  await button(page, 'Sone 12').click();
  await expectPrice(page, '31 kr');
  await expectAccessible(page);
  await page.getByRole('radio', { name: /Sone 4N/ }).click();
  await expect(page.getByText('Billetten kan ikke utvides for denne reisen')).toBeVisible();
  await button(page, 'OK').click();
  await button(page, 'Legg til Sone 2V').click();
  await expectPrice(page, '62 kr');
  await button(page, 'Totalt: 62 kr.Prisdetaljer').click();
  await button(page, 'Lukk skuff').click();
  await pay(page);
  await payByCard(page);
  await expectZoneTicket(page, backend, 'Sone 2V, Sone 12');
});

test('a zone ticket is bought again with one press, for the same travellers', async ({ page, backend }) => {
  await startOnHomeTab(page);
  await openZoneTickets(page);
  await button(page, '1 voksen.Endre reisende').click();
  await button(page, 'Legg til Barn').click();
  await button(page, 'Bekreft').click();
  await expectPrice(page, '63 kr');
  await goToPayment(page);
  await payByCard(page);
  await expectZoneTicket(page, backend, 'Sone 1');
  await tab(page, 'Søk og kjøp').click();
  await button(page, 'Sone 1. Starter nå. Antall reisende: 2').click();
  await expect(page.getByRole('heading', { name: 'Gjenta kjøp' })).toBeVisible();
  await pay(page);
  await payWithoutAnswer(page, backend);

  // It is unknown whether the order is paid. Buying the same ticket on its own screen checks that order as well.
  await page.mouse.click(195, 20);
  await button(page, 'Tilbake').click();
  await openZoneTickets(page);
  await button(page, '1 voksen.Endre reisende').click();
  await button(page, 'Legg til Barn').click();
  await button(page, 'Bekreft').click();
  await expectPrice(page, '63 kr');
  await goToPayment(page);
  await expect(page.getByText('Vi vet ikke om betalingen gikk gjennom.')).toBeVisible();
  await askAgain(page, backend, 'Sjekk igjen', page.getByRole('tab', { name: 'Hjem', selected: true }));
  expect(getPaidOrders(backend)).toMatchObject([{ value: 6300 }, { value: 6300 }]);

  await tab(page, 'Søk og kjøp').click();
  await button(page, 'Fjern Sone 1').click();
  await button(page, 'Fjern').click();
  await expect(page.getByText('Gjenta kjøp')).toHaveCount(0);
});

test('includes an added zone when a zone ticket is bought again', async ({ page, backend }) => {
  await startOnHomeTab(page);
  await openZoneTickets(page);
  await button(page, '1 voksen.Endre reisende').click();
  await button(page, 'Legg til Barn').click();
  await button(page, 'Bekreft').click();
  await expect(button(page, 'Bekreft')).toHaveCount(0); // a browser gives the focus back when the sheet has gone
  await expectPrice(page, '63 kr');
  await field(page, 'Reise til').click();
  await button(page, 'Sone 12').click();
  await button(page, 'Legg til Sone 2V').click();
  await expectPrice(page, '143 kr');
  await goToPayment(page);
  await payByCard(page);
  await expect(tab(page, 'Hjem')).toHaveAttribute('aria-selected', 'true');
  await tab(page, 'Søk og kjøp').click();
  await button(page, 'Sone 1, Sone 2V, Sone 12. Starter nå. Antall reisende: 2').click();
  await expect(page.getByText('1 voksen, 1 barn')).toBeVisible();
  await expect(page.getByText('Sone 1, Sone 2V, Sone 12').filter({ visible: true }).first()).toBeVisible();
  await expectAccessible(page);
  await pay(page);
  await payByCard(page);
  await expect(tab(page, 'Hjem')).toHaveAttribute('aria-selected', 'true');
  await expect.poll(() => getPaidOrders(backend)).toMatchObject([{ value: 14_300 }, { value: 14_300 }]);
  expect(getPaidOrders(backend).map(({ period }) => period?.product.zoneData.description)).toEqual([
    'Sone 1, Sone 2V, Sone 12',
    'Sone 1, Sone 2V, Sone 12',
  ]);
});

const place = (searchTerm: string, number: number, latitude: number, longitude: number) => ({
  ...{ latitude, longitude, userQuery: { searchTerm } },
  externalReferences: [{ origin: 'NSR', id: `NSR:StopPlace:${number}` }],
});

async function openWeeklyJourney(page: Page) {
  const ticket = {
    from: place('Oslo S', 337, 59.9109, 10.7529),
    to: place('Hamar', 58025, 60.7914, 11.0565),
    passengers: [{ id: 'kari', categories: [{ type: 'adult' }] }],
    ...{ region: 'norway', wasLadderfarePurchase: false, timeOfPurchase: '2026-03-03T08:00:00+01:00', mode: 'TRAIN' },
    ...{ id: '1', numberOfBuys: 3, userId: '100001' },
  };
  await page.addInitScript((one) => localStorage.setItem('rebuy-single-ticket', JSON.stringify([one])), ticket);
  await startOnHomeTab(page);
  await tab(page, 'Søk og kjøp').click();
  return { card: button(page, 'Oslo S–Hamar. Neste avgang'), payButton: button(page, /^Betal \d/) };
}

test('orders the next departure of a frequent journey with one press, and pays with another', async ({
  page,
  backend,
}) => {
  const { card, payButton } = await openWeeklyJourney(page);
  const { orders } = getSales(backend.world);
  getSales(backend.world).soldOutAt = 'reservation';
  await card.click();
  await expect(page.getByText(/^Prøv å kjøpe billetten ved å søke/)).toBeVisible();
  await button(page, 'OK').click();
  getSales(backend.world).soldOutAt = undefined;
  orders.clear();

  await card.dblclick();
  await expect(payButton).toBeVisible();
  expect(orders.size).toBe(1);
  await expectAccessible(page);
  await payButton.click();
  await approve(page);
  const [order] = orders.values();
  await expectBought(page, backend, [order?.value ?? 0]);
});

test('ends the order of the next departure if the sign-in runs out, and says why', async ({ page, backend }) => {
  const { card, payButton } = await openWeeklyJourney(page);
  await card.click();
  await expect(payButton).toBeVisible();
  await returnLater(page, backend);
  await expect(page.getByText(/^Logg inn og start kjøpet på nytt/)).toBeVisible();
  await button(page, 'OK').click();
  await expect(payButton).toHaveCount(0);
  await expect(tab(page, 'Søk og kjøp')).toBeVisible();
});

test('buys the last zone ticket again from the discount’s card', async ({ page, backend }) => {
  beginScenario(backend.world, 'discounts');
  await page.addInitScript(
    (tickets) => localStorage.setItem('express-purchase-zone-tickets', tickets),
    storedTickets(),
  );
  await startOnHomeTab(page);
  await button(page, 'Kjøp billett for Sone 1–Sone 2V').dblclick();
  await expect(page.getByRole('heading', { name: 'Gjenta kjøp' })).toBeVisible();
  expect(countOrders(backend)).toBe(1);
  await pay(page);
  await payByCard(page);
  await expect(tab(page, 'Hjem')).toHaveAttribute('aria-selected', 'true');
  await expect.poll(() => getPaidOrders(backend).length).toBe(1);
});

function storedTickets(): string {
  const [from, to] = ['1', '2V'].map((zone) => ({ zoneNsrCode: `RUT:TariffZone:${zone}`, categories: [] }));
  const ticket = { id: '1', operatorId: 'VOVAV', passengers: ['ADULT'], validFrom: '2026-03-03T08:00:00+01:00' };
  const zones = { from: { description: 'Sone 1' }, to: { description: 'Sone 2V' } };
  return JSON.stringify([{ ...ticket, ...zones, localOperatorPlaceData: { from, to } }]);
}
