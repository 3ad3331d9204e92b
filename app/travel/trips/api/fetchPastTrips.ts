import { JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { baseFetchGet } from '../../../core/http/typedFetch';
import { inTime } from '../../../core/lifecycle/inTime';
import { getUserId } from '../../../core/session/userId';
import { getCompletedTaxiTrips } from '../../taxi/taxiTripLists';
import type { IdTicketContract } from '../id-tickets/idTicketContract';
import type { Ticket } from '../olderTicket';
import { NO_TICKETS_AND_TRIPS, type TicketsAndTrips } from '../ticketListItem';
import type { Trip } from '../trip';
import { determineStepfareTrips } from './determineStepfareTrips';
import { sortTicketAndTrips, TripsResponseDecoder } from './fetchActiveTrips';
import { ticketEndpoints } from './ticketEndpoints';

const NextCursorDecoder = JsonDecoder.object(
  { nextCursor: JsonDecoder.failover(0, JsonDecoder.number) },
  'NextCursorDecoder',
);
const CompletedTripsDecoder = JsonDecoder.combine(TripsResponseDecoder, NextCursorDecoder);

/** Milliseconds that past tickets wait for the ID tickets among them. */
const PATIENCE = 3000;

/** They have a service of their own, whose code loads when it is first asked. Without an answer there are none. */
async function getContracts(
  name: 'fetchCancelledContracts' | 'fetchCompletedContracts' | 'fetchRenewableContracts',
): Promise<IdTicketContract[]> {
  const fetching = import('../id-tickets/contractsApi').then((api) => api[name]());
  return (await inTime(fetching, PATIENCE).catch(() => undefined)) ?? [];
}

/** `nextCursor` fetches the page after this one; 0 when nobody is signed in. */
export type CompletedTripsPage = TicketsAndTrips & { nextCursor: number };

export async function fetchCompletedTrips(usePagination?: boolean, cursor?: number): Promise<CompletedTripsPage> {
  const userId = getUserId();
  if (!userId) return { ...NO_TICKETS_AND_TRIPS, nextCursor: 0 };
  const query = [usePagination && 'usePagination=true', cursor !== undefined && `cursor=${cursor}`].filter(Boolean);
  const url = ticketEndpoints.completedTrips(userId) + (query.length > 0 ? `?${query.join('&')}` : '');
  const [page, taxiTrips, contracts] = await Promise.all([
    baseFetchGet(url, CompletedTripsDecoder),
    cursor ? [] : getCompletedTaxiTrips(userId),
    cursor ? [] : getContracts('fetchCompletedContracts'),
  ]);
  const completed = sortTicketAndTrips(page, { trips: taxiTrips }, contracts);
  return { ...completed, trips: await determineStepfareTrips(completed.trips), nextCursor: page.nextCursor };
}

export async function fetchCancelledTrips(): Promise<TicketsAndTrips> {
  const userId = getUserId();
  if (!userId) return NO_TICKETS_AND_TRIPS;
  const response = await baseFetchGet(ticketEndpoints.cancelledTrips(userId), TripsResponseDecoder);
  const cancelled = sortTicketAndTrips(response, { trips: [] }, []);
  // The backend need not say it of each ticket.
  return { ...cancelled, tickets: cancelled.tickets.map((ticket) => ({ ...ticket, isCancelled: true })) };
}

/** With the ID tickets among them, for which nobody waits who asks what has become of a trip. */
export async function fetchCancelledTripsAndContracts(): Promise<TicketsAndTrips> {
  if (!getUserId()) return NO_TICKETS_AND_TRIPS;
  const [cancelled, contracts] = await Promise.all([fetchCancelledTrips(), getContracts('fetchCancelledContracts')]);
  return { ...cancelled, contracts };
}

/** What has ended and can be bought once more. */
export async function fetchRenewableTrips(): Promise<TicketsAndTrips> {
  const userId = getUserId();
  if (!userId) return NO_TICKETS_AND_TRIPS;
  const [{ tickets, trips }, contracts] = await Promise.all([
    baseFetchGet(ticketEndpoints.renewableTrips(userId), TripsResponseDecoder),
    getContracts('fetchRenewableContracts'),
  ]);
  return {
    tickets: tickets.map((ticket): Ticket => ({ ...ticket, type: 'ticket' })),
    trips: trips.map((trip): Trip => ({ ...trip, type: 'trip' })),
    taxiTrips: [],
    contracts,
  };
}
