import { expect } from '@playwright/test';
import { getContracts } from '../backend/id-tickets/contracts.ts';
import { getTokens } from '../backend/id-tickets/tokens.ts';
import type { Backend } from '../backend/startBackend.ts';
import { getHoldings } from '../backend/tickets/olderTickets.ts';
import { getTrips, isHeldBy, tellLive } from '../backend/tickets/trips.ts';
import type { World } from '../backend/world.ts';
import { getLooks } from './looks.ts';

/** Of the home screen alone, once somebody is signed in. */
const HOME = /^(Rediger oppsett for hjemskjermen|Ändra visning av hemskärmen|Edit layout of the home screen)$/;
const SHOW = /^(Vis billett|Visa biljett|Show ticket)$/;
const NOT_LOADED = /Vi fikk ikke hentet billettene|Vi kunde inte hämta dina biljetter|We couldn’t get your tickets/;

/**
 * Whoever holds a ticket that is valid now finds the button that shows it on the home screen, or reads why not. Only the end of
 * a journey counts: before, the app may still have been loading.
 */
export function expectTicketShown({ world }: Backend): void {
  const looks = getLooks(world);
  const last = looks.filter((look) => !look.press && look === looks.findLast(({ phone }) => phone === look.phone));
  const found = last.flatMap(({ text, buttons, userId, phone }) => {
    const has = (name: RegExp) => buttons.some((one) => name.test(one));
    if (!userId || !has(HOME) || has(SHOW) || NOT_LOADED.test(text)) return [];
    return listValidTickets(world, userId, phone).map((id) => `Nothing leads to the valid ticket ${id} from: ${text}`);
  });
  expect(found).toEqual([]);
}

/** A ticket can be shown already before its journey begins. */
const HOUR = 3_600_000;

/** The numbers of those that the phone has. */
function listValidTickets(world: World, owner: string, phone: string): string[] {
  const now = world.now().getTime();
  const isValid = (from: number, to: number) => from - HOUR <= now && now < to;
  const trips = getTrips(world).filter((trip) => {
    const { earliestValidFrom, latestValidTo, hideValidationButtonUntil } = trip;
    // A late train is still on its way.
    const ends = [latestValidTo, tellLive(trip, world).itinerary?.arrivalTime ?? latestValidTo];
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
