import { JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { baseFetchGet } from '../../../core/http/typedFetch';
import { getUserId } from '../../../core/session/userId';
import { NO_TICKETS_AND_TRIPS, type TicketsAndTrips } from '../ticketListItem';
import { sortTicketAndTrips, TripsResponseDecoder } from './fetchActiveTrips';
import { ticketEndpoints } from './ticketEndpoints';

const NextCursorDecoder = JsonDecoder.object(
  { nextCursor: JsonDecoder.failover(0, JsonDecoder.number) },
  'NextCursorDecoder',
);
const CompletedTripsDecoder = JsonDecoder.combine(TripsResponseDecoder, NextCursorDecoder);

/** `nextCursor` fetches the page after this one; 0 when nobody is signed in. */
export type CompletedTripsPage = TicketsAndTrips & { nextCursor: number };

export async function fetchCompletedTrips(usePagination?: boolean, cursor?: number): Promise<CompletedTripsPage> {
  const userId = getUserId();
  if (!userId) return { ...NO_TICKETS_AND_TRIPS, nextCursor: 0 };
  const query = [usePagination && 'usePagination=true', cursor !== undefined && `cursor=${cursor}`].filter(Boolean);
  const url = ticketEndpoints.completedTrips(userId) + (query.length > 0 ? `?${query.join('&')}` : '');
  const page = await baseFetchGet(url, CompletedTripsDecoder);
  return { ...sortTicketAndTrips(page, { trips: [] }, []), nextCursor: page.nextCursor };
}

export async function fetchCancelledTrips(): Promise<TicketsAndTrips> {
  const userId = getUserId();
  if (!userId) return NO_TICKETS_AND_TRIPS;
  const response = await baseFetchGet(ticketEndpoints.cancelledTrips(userId), TripsResponseDecoder);
  return sortTicketAndTrips(response, { trips: [] }, []);
}
