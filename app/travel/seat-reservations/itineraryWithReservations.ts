import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { maybe } from '../../core/decoding/maybe';
import { lenientArray } from '../../core/decoding/recovery';
import { LogSource } from '../../core/logging/LogSource';
import { LegReservationDecoder, NumberOrTextDecoder, ReservationLineDecoder } from './seatReservationData';

const { boolean, failover, number, object, string } = JsonDecoder;

/** Seats can only be reserved with RESERVATION_ALLOWED; the others say why not. The backend may add more. */
export const ReservationStatus = {
  RESERVATION_ALLOWED: 'RESERVATION_ALLOWED',
  RESERVATION_AFTER_DEPARTURE: 'RESERVATION_AFTER_DEPARTURE',
  MAX_ACTIVE_RESERVATIONS_PER_DAY: 'MAX_ACTIVE_RESERVATIONS_PER_DAY',
  MAX_ONE_RESERVATION_PER_DIRECTION_PER_DAY: 'MAX_ONE_RESERVATION_PER_DIRECTION_PER_DAY',
  TICKET_NOT_VALID_AT_DEPARTURE_TIME: 'TICKET_NOT_VALID_AT_DEPARTURE_TIME',
} as const;

export const MessageType = { INFO: 'INFO', WARN: 'WARN' } as const;

const TrainJourneyStationDecoder = object(
  { name: string, code: maybe(NumberOrTextDecoder), country: maybe(NumberOrTextDecoder) },
  'TrainJourneyStationDecoder',
);

const TrainJourneyDecoder = object(
  {
    identifier: string,
    departureStation: TrainJourneyStationDecoder,
    arrivalStation: TrainJourneyStationDecoder,
    departureTime: string,
    arrivalTime: string,
    train: object({ number: maybe(NumberOrTextDecoder) }, 'TrainDecoder'),
  },
  'TrainJourneyDecoder',
);

const LegWithSeatReservationDecoder = object(
  {
    id: maybe(string),
    from: string,
    to: string,
    departureScheduled: string,
    transportType: string,
    line: failover({ name: '', colors: {} }, ReservationLineDecoder),
    messages: failover([], lenientArray(object({ type: string }, 'LegMessageDecoder'), 'LegMessagesDecoder')),
    bookable: failover(false, boolean),
    reservation: maybe(LegReservationDecoder),
    /** May be missing for walks. Without it no seat can be reserved on a train. */
    trainJourney: maybe(TrainJourneyDecoder),
    saleInfo: maybe(object({ datedServiceJourneyId: maybe(string) }, 'SaleInfoDecoder')),
  },
  'LegWithSeatReservationDecoder',
);

const ItineraryMainMessageDecoder = object(
  { message: string, backgroundColor: maybe(string), textColor: maybe(string) },
  'ItineraryMainMessageDecoder',
);

const IntegerDecoder = NumberOrTextDecoder.chain((value) =>
  Number.isInteger(Number.parseInt(String(value), 10))
    ? JsonDecoder.constant(Number.parseInt(String(value), 10))
    : JsonDecoder.fail('expected an integer'),
);

/**
 * A departure between the ticket's stations. An invalid leg makes all of it invalid, or it would look shorter than it
 * is.
 */
export const ItineraryWithSeatReservationDecoder = object(
  {
    tripId: string,
    from: string,
    to: string,
    departureScheduled: string,
    arrivalScheduled: string,
    departureRealTime: maybe(string),
    arrivalRealTime: maybe(string),
    numberOfStops: failover(0, number),
    numberOfTransfers: failover(0, number),
    legs: JsonDecoder.array(LegWithSeatReservationDecoder, 'LegsWithSeatReservationDecoder'),
    hasReservation: failover(false, boolean),
    reservationStatus: failover('', string),
    mainMessage: maybe(ItineraryMainMessageDecoder),
    cancellableAfterDeparture: failover(false, boolean),
    journeyReservationId: maybe(IntegerDecoder),
  },
  'ItineraryWithSeatReservationDecoder',
);

export const ItineraryWithReservationsResponseDecoder = object(
  {
    itineraries: lenientArray(
      ItineraryWithSeatReservationDecoder,
      'ItinerariesWithSeatReservationDecoder',
      LogSource.SEASON_TICKET,
    ),
    scrollBack: failover(null, string),
    /** Empty when there is no later page. */
    scrollForth: failover('', string),
  },
  'ItineraryWithReservationsResponseDecoder',
);

export type TrainJourneyStation = DecodedValue<typeof TrainJourneyStationDecoder>;
export type TrainJourney = DecodedValue<typeof TrainJourneyDecoder>;
export type LegWithSeatReservation = DecodedValue<typeof LegWithSeatReservationDecoder>;
export type ItineraryMainMessage = DecodedValue<typeof ItineraryMainMessageDecoder>;
export type ItineraryWithSeatReservation = DecodedValue<typeof ItineraryWithSeatReservationDecoder>;
export type ItineraryWithReservationsResponse = DecodedValue<typeof ItineraryWithReservationsResponseDecoder>;
