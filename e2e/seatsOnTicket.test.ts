import type { Page } from '@playwright/test';
import { addTrainSeasonTicket } from '../backend/seat-reservations/addTrainSeasonTicket.ts';
import { findDepartures, findStation, toLeg } from '../backend/seat-reservations/departures.ts';
import { getReservations } from '../backend/seat-reservations/reservationStore.ts';
import type { Backend } from '../backend/startBackend.ts';
import { getMinute } from '../backend/travel/foundItineraries.ts';
import { expect, expectAccessible, returnLater, startOnHomeTab, test, testWithFailures } from './openApp.ts';
import { button } from './purchase.ts';

// Seats of a season ticket: on the home screen, on the ticket, and how to give them back.

test.use({ now: '2026-03-05T12:25:00Z' });

const DAY = 1440;
const seen = (page: Page, name: string | RegExp) => button(page, name).filter({ visible: true });
const card = (page: Page, count: number) =>
  seen(page, new RegExp(`^Setereservasjon.*${count}/2 seter reservert i dag. Velg avgang$`));

/** Kari holds car 3, seat 12 from Oslo S to Hamar: today at 13:48 and at the same time tomorrow. */
async function openWithSeats(page: Page, { world }: Backend): Promise<void> {
  const { validations } = addTrainSeasonTicket(world);
  for (const minutes of [10, DAY]) {
    const { journeys } = findDepartures(world, findStation('337'), findStation('58025'), getMinute(world) + minutes);
    const legs = (journeys[0]?.rides ?? []).map((ride) => ({
      ...toLeg(ride),
      seat: { carNumber: 3, seatNumber: 12 },
    }));
    const ticketId = validations[0]?.ticketId ?? '';
    getReservations(world).all.push({ id: 100 + minutes, userId: '100001', ticketId, legs });
  }
  await startOnHomeTab(page);
}

const getHeld = ({ world }: Backend) => getReservations(world).all.map(({ id }) => id);

test('opens the ticket from today’s seat, and cancels the seat there', async ({ page, backend }) => {
  await openWithSeats(page, backend);
  await expect(card(page, 1)).toBeVisible();
  await expectAccessible(page);
  await seen(page, 'I dag kl. 13:48, Vogn 3 | Sete 12').click();
  await expect(page.getByText('1 av 2 seter reservert i dag')).toBeVisible();
  await expectAccessible(page);
  await seen(page, 'Avbestill setet').first().click();
  await seen(page, 'Nei, behold').click();
  expect(getHeld(backend)).toEqual([110, 100 + DAY]);
  await seen(page, 'Avbestill setet').first().click();
  await seen(page, 'Ja, avbestill').dblclick();
  await expect(page.getByText('0 av 2 seter reservert i dag')).toBeVisible();
  expect(getHeld(backend)).toEqual([100 + DAY]);
  await seen(page, /^tilbake$/i).click();
  await expect(card(page, 0)).toBeVisible();
});

test('cancels a seat from the departures, and updates the card on the home screen at once', async ({
  page,
  backend,
}) => {
  await openWithSeats(page, backend);
  await card(page, 1).click();
  await seen(page, 'Avbestill setet').click();
  await seen(page, 'Ja, avbestill').click();
  await expect(seen(page, 'Avbestill setet')).toHaveCount(0);
  await expect.poll(() => getHeld(backend)).toEqual([100 + DAY]);
  await seen(page, 'Lukk').click();
  await expect(card(page, 0)).toBeVisible();
  await expect(seen(page, /^I dag kl/)).toHaveCount(0);
});

testWithFailures(
  'asks for a sign-in before a seat is reserved or cancelled if the login has run out',
  async ({ page, backend }) => {
    await openWithSeats(page, backend);
    await seen(page, 'I dag kl. 13:48, Vogn 3 | Sete 12').click();
    await expect(page.getByText('1 av 2 seter reservert i dag')).toBeVisible();
    await returnLater(page, backend);
    await expect(page.getByText(/^Du er logget ut\. Logg inn for å /)).toBeAttached();
    await seen(page, 'Reserver sete').click();
    await expect(page.getByText('Logg inn for å reservere plass.')).toBeVisible();
    await seen(page, 'OK').click();
    await seen(page, 'Avbestill setet').first().click();
    await seen(page, 'Ja, avbestill').click();
    await expect(page.getByText('Logg inn for å avbestille setet.')).toBeVisible();
    expect(getHeld(backend)).toEqual([110, 100 + DAY]);
  },
);
