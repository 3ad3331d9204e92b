import { getSales } from '../backend/orders/orderStore.ts';
import { beginScenario } from '../backend/scenarios.ts';
import { stops } from '../backend/travel/stops.ts';
import { expect, expectAccessible, restart, startOnHomeTab, startSignedIn, tab, test } from './openApp.ts';
import { button, findJourneys, journeys, takeFirstRide } from './purchase.ts';
import { addSeasonTicket, getPaidOrders } from './zoneTicket.ts';

// In Sweden: a season ticket that is renewed, a journey that is made again, and a ride on a flex ticket.

test.use({ now: '2026-03-05T12:25:00Z' });

test.beforeEach(({ page }) => page.addInitScript(() => localStorage.setItem('APP_REGION', '"sweden"')));

const trainTicket = {
  type: 'SEASON_TICKET_STATION_BASED',
  operator: { id: 'TAVO_TOG', displayName: 'Tavo' },
  information: { ticketDescription: '30-dagersbillett', from: 'Stockholm C', to: 'Uppsala C' },
} as const;

test('a season ticket is renewed and paid in kronor', async ({ page, backend }) => {
  addSeasonTicket(backend, 2, trainTicket, { value: 152_000, currency: 'SEK' });
  await startOnHomeTab(page);
  await button(page, /30-dagersbillett/).click();
  await button(page, 'Forny periodebillett').click();
  await expect(page.getByRole('heading', { name: 'Bekreft kjøp' })).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Til betaling').dblclick();
  await button(page, 'Betal 1 520 kr').click();
  await button(page, 'Visa •••• 1234').click();
  await expect(tab(page, 'Hjem')).toHaveAttribute('aria-selected', 'true');
  await expect(button(page, /30-dagersbillett/)).toHaveCount(2);
  expect(getPaidOrders(backend)).toMatchObject([{ value: 152_000, currency: 'SEK' }]);
});

test('books a ride with a flex ticket in the older way of buying, up to the receipt', async ({ page, backend }) => {
  getSales(backend.world).isOlderFlow = true;
  beginScenario(backend.world, 'flexTicket');
  await startOnHomeTab(page);
  await expect(page.getByText('0/10 reiser')).toBeVisible();
  await tab(page, 'Søk og kjøp').click();
  await findJourneys(page, 'Stockholm C', 'Uppsala C');
  await expect(page.getByText('Bruk flexbilletten').first()).toBeVisible();
  await journeys(page).first().click();
  await button(page, 'Fortsett').click();
  await button(page, 'Bestill').click();
  await expect(page.getByRole('heading', { name: 'Kontaktinformasjon' })).toBeVisible();
  await button(page, 'Bestill').last().dblclick();
  await expect(page.getByRole('heading', { name: 'God tur!' })).toBeVisible();
  await expect(page.getByText('1/10 reiser').last()).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Gå til Hjem-skjermen').click();
  await expect(page.getByText('1/10 reiser').filter({ visible: true })).toHaveCount(1);
  await tab(page, 'Søk og kjøp').click();
  await expect(page.getByLabel('Reise fra')).toHaveValue('');
});

test('uses a flex ticket for a bookmarked journey and for the way back', async ({ page, backend }) => {
  backend.world.toggles['show-bookmark-itinerary'] = true;
  beginScenario(backend.world, 'flexTicket');
  await startSignedIn(page);
  await findJourneys(page, 'Stockholm C', 'Uppsala C');
  await journeys(page).first().click();
  await button(page, 'Husk reisen').click();
  await restart(page);
  await tab(page, 'Hjem').click();
  // The price is known long before the ticket.
  backend.fail({ path: '/ticket/users/100001/flex-ticket-orders/between-stops', delay: 4000 });
  await button(page, /^Til Uppsala C/).click();
  await takeFirstRide(page);

  await button(page, /^Stockholm C/)
    .first()
    .click();
  await button(page, 'Kjøp returreise').click();
  await expect(page.getByText('Bruk flexbilletten').first()).toBeVisible();
});

const findStation = (name: string) => stops.find((stop) => stop.name === name)?.reference.code ?? '';

const toEnd = (searchTerm: string, latitude: number, longitude: number) => ({
  ...{ latitude, longitude, userQuery: { searchTerm } },
  externalReferences: [{ origin: 'RESROBOT', id: findStation(searchTerm) }],
});

test('finds a journey bought with Stepfare again with one press', async ({ page, backend }) => {
  backend.world.toggles['show-ladder-fare-express-buy-sweden'] = true;
  const ticket = {
    ...{ id: '1', numberOfBuys: 1, region: 'sweden', wasLadderfarePurchase: true, mode: 'TRAIN' },
    ...{ from: toEnd('Stockholm C', 59.33, 18.058), to: toEnd('Uppsala C', 59.8586, 17.6463) },
    passengers: [{ id: 'a', categories: [{ type: 'adult' }] }],
    timeOfPurchase: '2026-03-04T08:00:00+01:00',
  };
  await page.addInitScript((one) => localStorage.setItem('rebuy-single-ticket', JSON.stringify([one])), ticket);
  await page.goto('/');
  await tab(page, 'Søk og kjøp').click();
  await expect(button(page, 'Stockholm C–Uppsala C. Neste avgang')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Stockholm C–Uppsala C. Neste avgang').click();
  await expect(journeys(page).first()).toBeVisible();
});
