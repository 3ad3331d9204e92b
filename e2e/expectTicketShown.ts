import { expect } from '@playwright/test';
import { getContracts } from '../backend/id-tickets/contracts.ts';
import { getTokens } from '../backend/id-tickets/tokens.ts';
import type { Backend } from '../backend/startBackend.ts';
import { getHoldings } from '../backend/tickets/olderTickets.ts';
import { getTrips, isHeldBy, withLiveTimes } from '../backend/tickets/trips.ts';
import type { World } from '../backend/world.ts';
import { getScreenSnapshots } from './screenSnapshots.ts';

/** A text that only the home screen has, once somebody is signed in. */
const HOME = /^(Rediger oppsett for hjemskjermen|Ändra visning av hemskärmen|Edit layout of the home screen)$/;
const SHOW = /^(Vis billett|Visa biljett|Show ticket)$/;
const NOT_LOADED = /Vi fikk ikke hentet billettene|Vi kunde inte hämta dina biljetter|We couldn’t get your tickets/;

/**
 * If a ticket is valid now, the home screen must show its button or say why not. Only checked at the end of a test,
 * since the app may be loading before.
 */
export function expectTicketShown({ world }: Backend): void {
  const snapshots = getScreenSnapshots(world);
  const last = snapshots.filter(
    (look) => !look.press && look === snapshots.findLast(({ phone }) => phone === look.phone),
  );
  const found = last.flatMap(({ text, buttons, userId, phone }) => {
    const has = (name: RegExp) => buttons.some((one) => name.test(one));
    if (!userId || !has(HOME) || has(SHOW) || NOT_LOADED.test(text)) return [];
    return listValidTickets(world, userId, phone).map((id) => `Nothing leads to the valid ticket ${id} from: ${text}`);
  });
  expect(found).toEqual([]);
}

/** Tickets can already be shown this long before the journey. */
const HOUR = 3_600_000;

/** Returns the numbers of valid tickets on this phone. */
function listValidTickets(world: World, owner: string, phone: string): string[] {
  const now = world.now().getTime();
  const isValid = (from: number, to: number) => from - HOUR <= now && now < to;
  const trips = getTrips(world).filter((trip) => {
    const { earliestValidFrom, latestValidTo, hideValidationButtonUntil } = trip;
    // A delayed train is still on its way.
    const ends = [latestValidTo, withLiveTimes(trip, world).itinerary?.arrivalTime ?? latestValidTo];
    const isMovingHere = Date.parse(String(hideValidationButtonUntil)) > now;
    const isHere = trip.installationId === phone && !isMovingHere;
    const isOwn = isHeldBy(owner, trip) && !trip.isCancelled;
    return isOwn && isHere && isValid(Date.parse(earliestValidFrom), Math.max(...ends.map(Date.parse)));
  });
  const older = getHoldings(world).filter(
    ({ userId, installationId, ticket, from, to }) =>
      userId === owner && installationId === phone && !ticket.cancelledAt && isValid(from, to),
  );
  const hasToken = getTokens(world).some(({ userId, installationId }) => userId === owner && installationId === phone);
  const contracts = getContracts(world).filter(
    ({ customerAccountId, isCancelled, startDateTime, endDateTime }) =>
      customerAccountId === owner && !isCancelled && isValid(Date.parse(startDateTime), Date.parse(endDateTime)),
  );
  return [
    ...trips.map(({ orderId }) => orderId),
    ...older.map(({ ticket }) => ticket.ticketId),
    ...(hasToken ? contracts.map(({ id }) => id) : []),
  ];
}
