import type { Decoder } from '../../core/decoding/JsonDecoder';
import { lenientArray } from '../../core/decoding/recovery';
import { baseFetch, type RequestOptions } from '../../core/http/baseFetch';
import { isNetworkError, isRefusal } from '../../core/http/TavoError';
import { urlPath } from '../../core/http/urlPath';
import { LogSource } from '../../core/logging/LogSource';
import { remoteLogger } from '../../core/logging/remoteLogger';
import { buildSettings } from '../../platform/buildSettings';
import { withRetries } from '../../platform/withRetries';
import { type FlexTicket, FlexTicketDecoder, type FlexTicketRide, FlexTicketRideDecoder } from './FlexTicket';

type UserId = string | null | undefined;

const ticketServiceUrl = `${buildSettings.BASE_URL}/ticket`;

const endpoints = {
  getActiveTickets: (userId: string) => urlPath`${ticketServiceUrl}/users/${userId}/flex-ticket-orders`,
  getTicketsBetweenStops: (userId: string) =>
    urlPath`${ticketServiceUrl}/users/${userId}/flex-ticket-orders/between-stops`,
  getUpcomingRides: (userId: string, flexTicketId: string) =>
    urlPath`${ticketServiceUrl}/users/${userId}/flex-ticket-orders/${flexTicketId}/rides/upcoming`,
  getCompletedRides: (userId: string, flexTicketId: string) =>
    urlPath`${ticketServiceUrl}/users/${userId}/flex-ticket-orders/${flexTicketId}/rides/completed`,
};

const FlexTicketsDecoder = lenientArray(FlexTicketDecoder, 'FlexTicketsDecoder', LogSource.FLEX_TICKET);
const FlexTicketRidesDecoder = lenientArray(FlexTicketRideDecoder, 'FlexTicketRidesDecoder', LogSource.FLEX_TICKET);

/**
 * Errors worth a second try at once, or the traveller would pay for what a ticket covers. After a network error the
 * lists reload by themselves.
 */
const isWorthRetrying = (error: unknown) => !isNetworkError(error) && !isRefusal(error);

/** An answer without its list is a failure: what was shown before stays. */
async function fetchList<Item>(url: string, decoder: Decoder<Item[]>, options: RequestOptions = {}): Promise<Item[]> {
  const ask = () => baseFetch(url, { method: 'GET', ...options, headers: { Accept: 'application/json' } });
  const json = await withRetries(ask, isWorthRetrying);
  const result = decoder.decode(json);
  if (result.isOk) return result.value;
  remoteLogger.error(LogSource.FLEX_TICKET, result.error); // without the answer, which says where somebody travels
  throw new Error(result.error);
}

export const getActiveFlexTickets = async (userId: UserId): Promise<FlexTicket[]> =>
  userId ? fetchList(endpoints.getActiveTickets(userId), FlexTicketsDecoder) : [];

/** The tickets that are valid between two stops, which are given by their references. */
export const getFlexTicketsBetweenStops = async (
  userId: UserId,
  departureDestinationId: string,
  arrivalDestinationId: string,
): Promise<FlexTicket[]> =>
  userId
    ? fetchList(endpoints.getTicketsBetweenStops(userId), FlexTicketsDecoder, {
        method: 'POST',
        body: JSON.stringify({ departureDestinationId, arrivalDestinationId }),
      })
    : [];

export const getUpcomingFlexTicketRides = async (userId: UserId, flexTicketId: string): Promise<FlexTicketRide[]> =>
  userId ? fetchList(endpoints.getUpcomingRides(userId, flexTicketId), FlexTicketRidesDecoder) : [];

export const getCompletedFlexTicketRides = async (userId: UserId, flexTicketId: string): Promise<FlexTicketRide[]> =>
  userId ? fetchList(endpoints.getCompletedRides(userId, flexTicketId), FlexTicketRidesDecoder) : [];
