import moment from 'moment-timezone';
import type { TaxiTrip } from '../../taxi/taxiTrip';
import type { IdTicketContract } from '../id-tickets/idTicketContract';
import type { Ticket } from '../olderTicket';
import type { Trip } from '../trip';
import { isExpired } from '../tripTimes';

/** The tickets of a trip are also shown without the trip. */
type TripTickets = Trip | Pick<Trip, 'validations'>;
export type HeldTicket = TripTickets | Ticket | IdTicketContract;
export type HeldItem = HeldTicket | TaxiTrip;

export const isTaxiRide = (one: HeldItem): one is TaxiTrip => 'tripId' in one;
export const isContract = (one: HeldItem): one is IdTicketContract => 'customerPurchasePackages' in one;
export const isOlderTicket = (one: HeldItem): one is Ticket => 'ticketId' in one;

/** Finds the same ticket in a list, where its data may be newer. */
export function findSameItem(ones: HeldItem[], shown: HeldItem): HeldItem | undefined {
  if (isTaxiRide(shown)) return ones.find((one) => isTaxiRide(one) && one.tripId === shown.tripId);
  if (isContract(shown)) return ones.find((one) => isContract(one) && one.id === shown.id);
  if (isOlderTicket(shown)) return ones.find((one) => isOlderTicket(one) && one.ticketId === shown.ticketId);
  return findTrip(ones as Trip[], shown);
}

/**
 * An order can have several trips. They are told apart by their ticket numbers or, if these have changed, by what they
 * are for.
 */
function findTrip(trips: Trip[], shown: TripTickets): Trip | undefined {
  const ids = new Set(shown.validations?.map(({ ticketId }) => ticketId));
  const isSame = ({ validations = [] }: Trip) => validations.some(({ ticketId }) => ids.has(ticketId));
  const same = trips.filter(isSame);
  if (!('orderId' in shown)) return same[0];
  const isAlike = (trip: Trip) => getPurpose(trip) === getPurpose(shown);
  // The trips there and back can have the same number. So another journey with this number is only the same trip if the
  // trip has been changed: it wasn't over, and the other journey doesn't lead back.
  const isChanged = (trip: Trip) => !shown.itinerary || !(isOver(shown) || leadsBack(trip, shown));
  if (same.length > 0) return same.find(isAlike) ?? same.find(isChanged);
  const alike = trips.filter(isAlike);
  // It isn't clear which of several trips has the new number, and another passenger's code must not be shown.
  return ids.size > 0 && alike.length > 1 ? undefined : alike[0];
}

const leadsBack = ({ itinerary: way }: Trip, { itinerary: other }: Trip): boolean =>
  way?.from.displayName === other?.to.displayName || way?.to.displayName === other?.from.displayName;

function getPurpose({ orderId, itinerary, seasonAndZoneTicketInformation, earliestValidFrom, latestValidTo }: Trip) {
  if (itinerary) return JSON.stringify([orderId, itinerary.id]);
  const { ticketDescription, passengerDescription } = seasonAndZoneTicketInformation;
  const validity = [earliestValidFrom, latestValidTo].map((time) => Date.parse(time));
  return JSON.stringify([orderId, ticketDescription, passengerDescription, ...validity]);
}

export function isOver(one: HeldTicket): boolean {
  if (isContract(one)) return isExpired(moment(one.endDateTime));
  if (isOlderTicket(one)) return isExpired(moment(one.validTo));
  // By the scheduled end: the backend may drop the ticket then, even if the train is late.
  if ('latestValidTo' in one) return isExpired(moment(one.latestValidTo));
  return (one.validations ?? []).every(({ validTo }) => isExpired(moment(validTo)));
}
