import { useAtomValue } from 'jotai';
import moment from 'moment-timezone';
import { useState } from 'react';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import type { IdTicketContract } from '../id-tickets/idTicketContract';
import type { Ticket } from '../olderTicket';
import type { Trip } from '../trip';
import { isExpired } from '../tripTimes';
import { activeContractsAtom } from './activeContracts';
import { activeTripsAtom } from './activeTrips';

/** The tickets of a trip are also shown without the trip. */
type TripTickets = Trip | Pick<Trip, 'validations'>;
type Held = TripTickets | Ticket | IdTicketContract;

const isContract = (one: Held): one is IdTicketContract => 'customerPurchasePackages' in one;
const isOlderTicket = (one: Held): one is Ticket => 'ticketId' in one;

/** All active tickets of that kind; undefined while nobody can tell them, which doesn't mean that there are none. */
function useActiveOnes(shown: Held): Held[] | undefined {
  const activeTrips = useAtomValue(activeTripsAtom, { store: appStore });
  const contracts = useAtomValue(activeContractsAtom, { store: appStore });
  const userId = useAtomValue(userIdAtom, { store: appStore });
  if (!userId) return undefined;
  if (isContract(shown)) return contracts;
  if (activeTrips.state !== 'hasValue') return undefined;
  return isOlderTicket(shown) ? activeTrips.contents.tickets : activeTrips.contents.trips;
}

function find(ones: Held[], shown: Held): Held | undefined {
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

function isOver(one: Held): boolean {
  if (isContract(one)) return isExpired(moment(one.endDateTime));
  if (isOlderTicket(one)) return isExpired(moment(one.validTo));
  // The list may leave out what should have arrived, though the train is late.
  if ('latestValidTo' in one) return isExpired(moment(one.latestValidTo));
  return (one.validations ?? []).every(({ validTo }) => isExpired(moment(validTo)));
}

/**
 * What a screen was opened with, as the traveller holds it now. A tunnel takes no ticket away: while nobody can tell, it
 * counts as held.
 */
export function useHeldTicket<Shown extends Held>(given: Shown) {
  const ones = useActiveOnes(given);
  const [last, setLast] = useState(given);
  const found = ones && (find(ones, last) as Shown | undefined);
  if (found && found !== last) setLast(found);
  const ticket = found ?? last;
  const isHeld = !ones || found !== undefined;
  return {
    /** Its newest version. */
    ticket,
    isHeld,
    /**
     * Cancelled, or another traveller's, though its time isn't over. That may have happened before the screen opened: a
     * list of cards can be older than the newest answer.
     */
    isGone: !isHeld && !isOver(ticket),
  };
}
