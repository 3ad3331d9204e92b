import type { Page } from '@playwright/test';
import { getSales } from '../backend/orders/orderStore.ts';
import { addTrainSeasonTicket } from '../backend/seat-reservations/addTrainSeasonTicket.ts';
import { getReservations } from '../backend/seat-reservations/reservationStore.ts';
import type { startBackend } from '../backend/startBackend.ts';
import { expect, expectAccessible, startOnHomeTab, test, testWithFailures } from './openApp.ts';
import { openScreen } from './openScreen.ts';
import { button, getBodies, pressInFrame } from './purchase.ts';

const MARCH = '2026-03-05T12:25:00Z';
test.use({ now: MARCH });
testWithFailures.use({ now: MARCH });

/** Unavailable days are faint on purpose. */
const FAINT_DAYS = ['color-contrast'];

type Backend = Awaited<ReturnType<typeof startBackend>>;

const map = (page: Page) => page.frameLocator('iframe');
const heldSeats = ({ world }: Backend) =>
  getReservations(world).all.flatMap(({ legs }) => legs.flatMap(({ seat }) => seat ?? []));

/** Opens the departures for a season ticket, as its card on the home screen will do. */
async function openDepartures(page: Page, { world }: Backend): Promise<void> {
  const trip = { ...addTrainSeasonTicket(world), type: 'trip' };
  await page.exposeFunction('cancelSeat', () => {
    getReservations(world).all = [];
  });
  await startOnHomeTab(page);
  await expect(button(page, 'Vis billett')).toBeVisible();
  const actions = 'updateReservationData: () => {}, onCancelReservation: () => window.cancelSeat()';
  await openScreen(
    page,
    'SeatReservationStack',
    'SeatReservationDepartures',
    `({ trip: ${JSON.stringify(trip)}, ${actions} })`,
  );
  await expect(page.getByRole('heading', { name: /^Til Hamar/ })).toBeVisible();
}

const openMap = (page: Page) =>
  button(page, /^Reserver sete fra Oslo S til Hamar, \d\d:\d\d$/)
    .first()
    .click();

async function chooseSeat(page: Page): Promise<void> {
  await openMap(page);
  await pressInFrame(page, 'Vogn 3, sete 12');
  await map(page).getByRole('button', { name: 'Velg plass' }).click();
}

test('reserves a seat on the next train with a season ticket, and cancels it', async ({ page, backend }) => {
  await openDepartures(page, backend);
  await expect(page.getByText('14:02')).toBeVisible();
  await expectAccessible(page, FAINT_DAYS);
  await chooseSeat(page);
  await expect(page.getByText('Setet er reservert', { exact: true })).toBeVisible();
  await expect(page.getByText('Vogn 3, sete 12')).toBeVisible();
  await expect(page.getByText('Reisen din til Hamar er reservert.')).toBeVisible();
  await expect(page.getByText('14:02')).toHaveCount(0);
  await expectAccessible(page, FAINT_DAYS);
  expect(getBodies(backend, '/journeyreservations')).toMatchObject([
    { departureStationCode: '337', seatReservations: [{ seatSpecification: { car: 3, seatNumber: 12 } }] },
  ]);
  expect(heldSeats(backend)).toEqual([{ carNumber: 3, seatNumber: 12 }]);

  await button(page, 'Bytt retning').click();
  await expect(page.getByText('13:44')).toBeVisible();
  await button(page, 'Bytt retning').click();
  await button(page, 'Avbestill setet').click();
  await button(page, 'Ja, avbestill').click();
  await expect(page.getByText('14:02')).toBeVisible();
  expect(heldSeats(backend)).toEqual([]);
});

testWithFailures('reserves one seat though the answer is lost', async ({ page, backend }) => {
  await openDepartures(page, backend);
  await page.route('**/journeyreservations', async (route) => {
    if (route.request().method() === 'POST') await route.fetch();
    return route.request().method() === 'POST' ? route.abort() : route.continue();
  });
  await chooseSeat(page);
  await expect(page.getByText('Setet er reservert', { exact: true })).toBeVisible();
  await expect(page.getByText('Vogn 3, sete 12')).toBeVisible();
  expect(heldSeats(backend)).toHaveLength(1);
});

testWithFailures(
  'can reserve any seat if the seat map fails, stays empty or leads elsewhere',
  async ({ page, backend }) => {
    const sales = getSales(backend.world);
    await openDepartures(page, backend);
    sales.seatMapFault = 'silent';
    await openMap(page);
    await expect(page.getByText('Oslo S–Hamar 13:48')).toBeVisible();
    await button(page, 'Lukk').last().click();
    sales.seatMapFault = 'otherOrigin';
    await openMap(page);
    await expect(page.getByText(/Vi fikk ikke åpnet setekartet/)).toBeVisible();
    await button(page, 'Ok').click();
    sales.seatMapFault = 'error';
    await openMap(page);
    await button(page, 'Velg sete for meg').click();
    await expect(page.getByText('Reisen din til Hamar er reservert.')).toBeVisible();
    expect(heldSeats(backend)).toHaveLength(1);
  },
);

testWithFailures('shows the second day’s trains if two days are chosen quickly', async ({ page, backend }) => {
  await openDepartures(page, backend);
  backend.fail({ path: '/seat/users/100001/itineraries/search', delay: 3000, times: 2 });
  await button(page, 'fredag, 6. mars').click();
  await button(page, 'lørdag, 7. mars').click();
  await expect(page.getByText('05:48')).toBeVisible();
  await page.waitForTimeout(4000);
  await openMap(page);
  await pressInFrame(page, 'Vogn 3, sete 12');
  await map(page).getByRole('button', { name: 'Velg plass' }).click();
  await expect(page.getByText('Reisen din til Hamar er reservert.')).toBeVisible();
  expect(getBodies(backend, '/journeyreservations')).toMatchObject([{ departureTime: '2026-03-07T05:48:00+01:00' }]);
});
