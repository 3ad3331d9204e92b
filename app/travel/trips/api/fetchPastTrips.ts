import { JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { baseFetchGet } from '../../../core/http/typedFetch';
import { waitAtMost } from '../../../core/lifecycle/waitAtMost';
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
const anyList = JsonDecoder.array(JsonDecoder.succeed, 'ListDecoder');
const RecordCountDecoder = JsonDecoder.object({ tickets: anyList, trips: anyList }, 'RecordCountDecoder').map(
  (page): { recordCount: number } => ({ ...page, recordCount: page.tickets.length + page.trips.length }),
);
const CompletedTripsDecoder = JsonDecoder.combine(TripsResponseDecoder, NextCursorDecoder, RecordCountDecoder);

/** Milliseconds that past tickets wait for the past ID tickets. */
const PATIENCE = 3000;

/** Called with the page once more when late ID tickets have been added to it. */
type OnMore<Page> = (page: Page) => void;

/**
 * Adds the ID tickets, which come from another service. Its code is only loaded when needed. If the tickets are late,
 * `onMore` gets them; if the service fails, there are none.
 */
async function addContracts<Page extends TicketsAndTrips>(
  fetching: Promise<Page>,
  name: 'fetchCancelledContracts' | 'fetchCompletedContracts' | 'fetchRenewableContracts',
  onMore?: OnMore<Page>,
): Promise<Page> {
  const fetchingContracts = import('../id-tickets/contractsApi')
    .then((api) => api[name]())
    .catch((): IdTicketContract[] => []);
  const [page, contracts] = await Promise.all([fetching, waitAtMost(fetchingContracts, PATIENCE)]);
  if (contracts) return { ...page, contracts };
  fetchingContracts.then((late) => late.length > 0 && onMore?.({ ...page, contracts: late }));
  return page;
}

/**
 * `nextCursor` is for the next page; 0 when nobody is signed in. `recordCount` includes records that couldn't be
 * decoded.
 */
export type CompletedTripsPage = TicketsAndTrips & { nextCursor: number; recordCount: number };

export async function fetchCompletedTrips(
  usePagination?: boolean,
  cursor?: number,
  onMore?: OnMore<CompletedTripsPage>,
): Promise<CompletedTripsPage> {
  const userId = getUserId();
  if (!userId) return { ...NO_TICKETS_AND_TRIPS, nextCursor: 0, recordCount: 0 };
  const query = [usePagination && 'usePagination=true', cursor !== undefined && `cursor=${cursor}`].filter(Boolean);
  const url = ticketEndpoints.completedTrips(userId) + (query.length > 0 ? `?${query.join('&')}` : '');
  const fetchPage = async (): Promise<CompletedTripsPage> => {
    const [page, taxiTrips] = await Promise.all([
      baseFetchGet(url, CompletedTripsDecoder),
      cursor ? [] : getCompletedTaxiTrips(userId),
    ]);
    const { nextCursor, recordCount } = page;
    const completed = sortTicketAndTrips(page, { trips: taxiTrips }, []);
    return { ...completed, trips: await determineStepfareTrips(completed.trips), nextCursor, recordCount };
  };
  return cursor ? fetchPage() : addContracts(fetchPage(), 'fetchCompletedContracts', onMore);
}

export async function fetchCancelledTrips(): Promise<TicketsAndTrips> {
  const userId = getUserId();
  if (!userId) return NO_TICKETS_AND_TRIPS;
  const response = await baseFetchGet(ticketEndpoints.cancelledTrips(userId), TripsResponseDecoder);
  const cancelled = sortTicketAndTrips(response, { trips: [] }, []);
  // The backend doesn't always set `isCancelled`.
  return { ...cancelled, tickets: cancelled.tickets.map((ticket) => ({ ...ticket, isCancelled: true })) };
}

/** Includes ID tickets. `fetchCancelledTrips` is faster for callers who only need to find a trip. */
export const fetchCancelledTripsAndContracts = async (onMore?: OnMore<TicketsAndTrips>): Promise<TicketsAndTrips> =>
  getUserId() ? addContracts(fetchCancelledTrips(), 'fetchCancelledContracts', onMore) : NO_TICKETS_AND_TRIPS;

/** Tickets that have ended and can be renewed. */
export async function fetchRenewableTrips(onMore?: OnMore<TicketsAndTrips>): Promise<TicketsAndTrips> {
  const userId = getUserId();
  if (!userId) return NO_TICKETS_AND_TRIPS;
  const fetchPage = async (): Promise<TicketsAndTrips> => {
    const { tickets, trips } = await baseFetchGet(ticketEndpoints.renewableTrips(userId), TripsResponseDecoder);
    return {
      tickets: tickets.map((ticket): Ticket => ({ ...ticket, type: 'ticket' })),
      trips: trips.map((trip): Trip => ({ ...trip, type: 'trip' })),
      taxiTrips: [],
      contracts: [],
    };
  };
  return addContracts(fetchPage(), 'fetchRenewableContracts', onMore);
}
