import moment from 'moment-timezone';
import type { IdTicketContract } from '../id-tickets/idTicketContract';
import type { Ticket } from '../olderTicket';
import { getTicketEnd } from '../olderTicketRules';
import type { Trip } from '../trip';
import { isExpired, isTripExpired } from '../tripTimes';

/** The tickets of a trip are also shown without the trip. */
type TripTickets = Trip | Pick<Trip, 'validations'>;
export type Held = TripTickets | Ticket | IdTicketContract;

export const isContract = (one: Held): one is IdTicketContract => 'customerPurchasePackages' in one;
export const isOlderTicket = (one: Held): one is Ticket => 'ticketId' in one;

/** The same ticket among others, which may tell it anew. */
export function findHeld(ones: Held[], shown: Held): Held | undefined {
  if (isContract(shown)) return ones.find((one) => isContract(one) && one.id === shown.id);
  if (isOlderTicket(shown)) return ones.find((one) => isOlderTicket(one) && one.ticketId === shown.ticketId);
  return findTrip(ones as Trip[], shown);
}

/** An order may hold several trips. Their tickets tell them apart, or what they are for where the numbers are new. */
function findTrip(trips: Trip[], shown: TripTickets): Trip | undefined {
  const ids = new Set(shown.validations?.map(({ ticketId }) => ticketId));
  const isSame = ({ validations = [] }: Trip) => validations.some(({ ticketId }) => ids.has(ticketId));
  const same = trips.filter(isSame);
  if (!('orderId' in shown)) return same[0];
  const isAlike = (trip: Trip) => getPurpose(trip) === getPurpose(shown);
  // One number may stand for the ways there and back, of which the list leaves out what is over.
  const isPastWay = shown.itinerary !== undefined && isOver(shown);
  if (same.length > 0) return same.find(isAlike) ?? (isPastWay ? undefined : same[0]);
  const alike = trips.filter(isAlike);
  // Which of several has the new number can't be told, and another passenger's code must not take its place.
  return ids.size > 0 && alike.length > 1 ? undefined : alike[0];
}

function getPurpose({ orderId, itinerary, seasonAndZoneTicketInformation, earliestValidFrom, latestValidTo }: Trip) {
  if (itinerary) return JSON.stringify([orderId, itinerary.id]);
  const { ticketDescription, passengerDescription } = seasonAndZoneTicketInformation;
  const validity = [earliestValidFrom, latestValidTo].map((time) => Date.parse(time));
  return JSON.stringify([orderId, ticketDescription, passengerDescription, ...validity]);
}

export function isOver(one: Held): boolean {
  if (isContract(one)) return isExpired(moment(one.endDateTime));
  if (isOlderTicket(one)) return isExpired(moment(one.validTo));
  // The list may leave out what should have arrived, though the train is late.
  if ('latestValidTo' in one) return isExpired(moment(one.latestValidTo));
  return (one.validations ?? []).every(({ validTo }) => isExpired(moment(validTo)));
}

/** Nobody travels with it any more, however late the train is. */
function isUsed(one: Held): boolean {
  if (isOlderTicket(one)) return isExpired(getTicketEnd(one));
  return 'latestValidTo' in one ? isTripExpired(one) : isOver(one);
}

/** Milliseconds after which a ticket that is missing from an answer is asked for once more. */
export const SECOND_LOOK = 3000;

/** When an answer first lacked a ticket. */
const missingSince = new WeakMap<Held, number>();

/**
 * What still holds, though an answer lacks it. No answer alone takes a ticket away: a service behind the backend may be down.
 * It is gone when one that was asked for later lacks it, too. One that the answer holds, but nobody can read, stays as it was.
 */
export const findMissing = <One extends Held>(
  known: One[],
  answer: One[],
  askedAt: number,
  unread: string[] = [],
): One[] =>
  known.filter((one) => {
    if (isUsed(one) || findHeld(answer, one)) return false;
    if (unread.includes(isContract(one) ? one.id : 'orderId' in one ? one.orderId : '')) return true;
    const since = missingSince.get(one) ?? Date.now();
    missingSince.set(one, since);
    return askedAt < since + SECOND_LOOK;
  });
