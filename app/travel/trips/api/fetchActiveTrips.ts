import { type DecodedValue, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { lenientArray } from '../../../core/decoding/recovery';
import { baseFetchGet } from '../../../core/http/typedFetch';
import { urlPath } from '../../../core/http/urlPath';
import { LogSource } from '../../../core/logging/LogSource';
import { getUserId } from '../../../core/session/userId';
import type { TaxiTrip } from '../../taxi/taxiTrip';
import type { IdTicketContract } from '../id-tickets/idTicketContract';
import { type Ticket, TicketDecoder } from '../olderTicket';
import { isTaxiTrip } from '../olderTicketRules';
import { NO_TICKETS_AND_TRIPS, type TicketsAndTrips } from '../ticketListItem';
import type { Trip } from '../trip';
import { TripDecoder } from '../tripDecoders';
import { findUndecodedIds } from './findUndecodedIds';
import { ticketEndpoints } from './ticketEndpoints';

/** Records that can't be decoded are left out. An answer without the lists is an error, never "no tickets". */
export const TripsResponseDecoder = JsonDecoder.object(
  {
    tickets: lenientArray(TicketDecoder, 'TicketsDecoder', LogSource.TICKETS),
    trips: lenientArray(TripDecoder, 'TripsDecoder'),
  },
  'TripsResponseDecoder',
);

type TripsResponse = DecodedValue<typeof TripsResponseDecoder>;

export const sortTicketAndTrips = (
  { tickets, trips }: TripsResponse,
  taxiTrips: { trips: TaxiTrip[] },
  contracts: IdTicketContract[],
): TicketsAndTrips => ({
  tickets: tickets.filter((ticket) => !isTaxiTrip(ticket)).map((ticket): Ticket => ({ ...ticket, type: 'ticket' })),
  trips: trips.map((trip): Trip => ({ ...trip, type: 'trip' })),
  taxiTrips: taxiTrips.trips,
  contracts,
});

/** The order ids of all records, also of those that can't be decoded. */
const OrderIdsDecoder = JsonDecoder.succeed.map(({ tickets, trips }: Record<'tickets' | 'trips', unknown[]>) => ({
  orderIds: [...tickets, ...trips].map((record) => (record as { orderId?: unknown } | null)?.orderId),
}));
const ActiveTripsDecoder = JsonDecoder.combine(TripsResponseDecoder, OrderIdsDecoder);

/** The traveller's active trips and tickets. `isStepfare` isn't set yet, as it comes from another service. */
export async function fetchActiveTrips(userId = getUserId()): Promise<TicketsAndTrips> {
  if (!userId) return NO_TICKETS_AND_TRIPS;
  const response = await baseFetchGet(ticketEndpoints.trips(userId), ActiveTripsDecoder);
  const { orderIds, tickets, trips } = response;
  const read = [...tickets, ...trips].map(({ orderId }) => orderId);
  return { ...sortTicketAndTrips(response, { trips: [] }, []), undecodedOrders: findUndecodedIds(orderIds, read) };
}

/** One bought trip, with live times if wanted; null when nobody is signed in. */
export async function fetchTripForItinerary(
  orderId: string,
  itineraryId: string,
  includeRealTime: boolean,
): Promise<Trip | null> {
  const userId = getUserId();
  if (!userId) return null;
  const url = urlPath`${ticketEndpoints.trip(userId, orderId)}?itineraryId=${itineraryId}&includeRealTime=${includeRealTime}`;
  return baseFetchGet(url, TripDecoder);
}
