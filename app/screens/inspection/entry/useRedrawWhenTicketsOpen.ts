import moment from 'moment-timezone';
import { useEffect, useReducer } from 'react';
import { callAt } from '../../../core/lifecycle/callAt';
import type { IdTicketContract } from '../../../travel/trips/id-tickets/idTicketContract';
import type { Ticket } from '../../../travel/trips/olderTicket';
import { NO_TICKETS_AND_TRIPS } from '../../../travel/trips/ticketListItem';
import { getEndOfTransfer } from '../../../travel/trips/ticketsOnThisPhone';
import type { Trip } from '../../../travel/trips/trip';
import { useActiveTrips } from '../../../travel/trips/trips-state/activeTrips';

const HOUR = 3_600_000;
/** Overnight tickets also end, and those of the new day come first. */
const LONGEST_WAIT = 12 * HOUR;

/** When a ticket may first be shown: an hour before it holds, and once its move between phones is through. */
const getOpeningTimes = (trip: Trip): number[] => [
  moment(trip.earliestValidFrom).valueOf() - HOUR,
  getEndOfTransfer(trip),
];

const getContractOpeningTime = ({ startDateTime }: IdTicketContract): number => moment(startDateTime).valueOf() - HOUR;
const getOpeningTime = ({ validFrom }: Ticket): number => moment(validFrom).valueOf() - HOUR;

/** Nothing but the clock tells that a ticket can be shown from now on. */
export function useRedrawWhenTicketsOpen(): void {
  const [count, redraw] = useReducer((count: number) => count + 1, 0);
  const activeTrips = useActiveTrips();
  const { trips, tickets, contracts } = activeTrips.state === 'hasValue' ? activeTrips.contents : NO_TICKETS_AND_TRIPS;
  const now = Date.now();
  const times = [
    ...trips.flatMap(getOpeningTimes),
    ...tickets.map(getOpeningTime),
    ...contracts.map(getContractOpeningTime),
  ];
  const next = Math.min(...times.filter((time) => time >= now));
  // Each time begins the next wait.
  useEffect(() => {
    if (next !== Number.POSITIVE_INFINITY) return callAt(Math.min(next + 100, Date.now() + LONGEST_WAIT), redraw);
  }, [next, count]);
}
