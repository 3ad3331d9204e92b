import { type Decoder, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { baseFetch } from '../../core/http/baseFetch';
import { urlPath } from '../../core/http/urlPath';
import { LogSource } from '../../core/logging/LogSource';
import { remoteLogger } from '../../core/logging/remoteLogger';
import { getUserId } from '../../core/session/userId';
import { buildSettings } from '../../platform/buildSettings';
import {
  type ItineraryWithReservationsResponse,
  ItineraryWithReservationsResponseDecoder,
} from './itineraryWithReservations';
import { SeatReservationInformationDecoder, SpotReservationInformationDecoder } from './reservationInformation';
import { type SeatReservationData, SeatReservationDataDecoder } from './seatReservationData';

const seatBaseUrl = `${buildSettings.BASE_URL}/seat`;

/** Reserves seats on one leg of an order that is still being bought. */
export interface ReserveSeatsRequest {
  orderId: string;
  /** The kind of place on the leg, or "UNKNOWN". */
  type: string;
  seats: { car: string | number; seatNumber: string | number; carType: string; compartmentNumber: number }[];
  /** The stops' codes in the national register. */
  fromNsrCode: string;
  toNsrCode: string;
}

export const reserveSeat_v2 = (request: ReserveSeatsRequest): Promise<unknown> =>
  baseFetch(`${seatBaseUrl}/reservations/reserve-seats`, {
    method: 'POST',
    headers: { Accept: 'application/json' },
    body: JSON.stringify(request),
  });

/** Reserves a seat on one leg with a season ticket. */
interface JourneyReservationRequest {
  ticketId: string;
  departureStationCode: string;
  arrivalStationCode: string;
  departureTime: string;
  seatReservations: [{ legIdentifier: string; seatSpecification: { car: number; seatNumber: number } | null }];
}

function userUrl(): string {
  const userId = getUserId();
  if (!userId) throw new Error('Nobody is signed in');
  return urlPath`${seatBaseUrl}/users/${userId}`;
}

/** An unreadable answer fails the call. Only the reason is logged, because the answer says where somebody travels. */
async function decode<Value>(answer: unknown, decoder: Decoder<Value>): Promise<Value> {
  const result = decoder.decode(answer);
  if (result.isOk) return result.value;
  remoteLogger.error(LogSource.SEASON_TICKET, result.error);
  throw new Error(result.error);
}

/** If no seat is given, the backend picks one. */
export async function reserveSeat(
  departureStationCode: string,
  arrivalStationCode: string,
  ticketId: string,
  legIdentifier: string,
  departureTime: string,
  seat?: { carNumber: number; seatNumber: number },
): Promise<void> {
  const seatSpecification = seat ? { car: seat.carNumber, seatNumber: seat.seatNumber } : null;
  const request: JourneyReservationRequest = {
    ticketId,
    departureStationCode,
    arrivalStationCode,
    departureTime,
    seatReservations: [{ legIdentifier, seatSpecification }],
  };
  await baseFetch(`${userUrl()}/journeyreservations`, { method: 'POST', body: JSON.stringify(request) });
}

export async function cancelReservation(reservationId: number): Promise<void> {
  await baseFetch(urlPath`${userUrl()}/journeyreservations/${reservationId}/cancel`, { method: 'POST' });
}

export async function cancelReservationForLeg(journeyReservationId: number, legIdentifier: string): Promise<void> {
  const url = urlPath`${userUrl()}/journeyreservations/${journeyReservationId}/legs/${legIdentifier}`;
  await baseFetch(url, { method: 'DELETE' });
}

const SearchAnswerDecoder = JsonDecoder.object(
  {
    data: JsonDecoder.object(
      { itineraryResponse: ItineraryWithReservationsResponseDecoder },
      'ItineraryWithReservationsDataDecoder',
    ),
  },
  'ItineraryWithReservationsAnswerDecoder',
);

/** Departures between two stations of a ticket, with what may be reserved on them. Times are in the backend's format. */
export async function getItineraryWithReservations(
  ticketId: string | number,
  from: string,
  to: string,
  time: string,
  scrollContext?: string,
): Promise<ItineraryWithReservationsResponse> {
  const body = { from, to, time, ticketId: Number.parseInt(String(ticketId), 10), scrollContext };
  const url = `${userUrl()}/itineraries/search`;
  const answer = await baseFetch(url, { method: 'POST', body: JSON.stringify(body) });
  return (await decode(answer, SearchAnswerDecoder)).data.itineraryResponse;
}

const ReservationDataAnswerDecoder = JsonDecoder.object(
  { data: SeatReservationDataDecoder },
  'SeatReservationDataAnswerDecoder',
);

export async function getReservationDataForTicket(ticketId: string): Promise<SeatReservationData> {
  const answer = await baseFetch(urlPath`${userUrl()}/journeyreservations?ticketId=${ticketId}`, { method: 'GET' });
  return (await decode(answer, ReservationDataAnswerDecoder)).data;
}

export const getReservationInfo = async () =>
  decode(
    await baseFetch(`${seatBaseUrl}/reservation/information`, { method: 'GET' }),
    SeatReservationInformationDecoder,
  );

export const getSpotReservationInfo = async () =>
  decode(
    await baseFetch(`${seatBaseUrl}/spot-reservation/information`, { method: 'GET' }),
    SpotReservationInformationDecoder,
  );
