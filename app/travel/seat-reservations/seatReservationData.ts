import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { maybe } from '../../core/decoding/maybe';
import { lenientArray } from '../../core/decoding/recovery';
import { LogSource } from '../../core/logging/LogSource';

const { failover, number, object, oneOf, string } = JsonDecoder;

/** Cars, seats and stations are numbers, but some trains write them as text. */
export const NumberOrTextDecoder = oneOf([number, string], 'NumberOrTextDecoder');

export const LegReservationDecoder = object(
  { railcarId: maybe(NumberOrTextDecoder), seatNumber: maybe(NumberOrTextDecoder) },
  'LegReservationDecoder',
);

/** Colours of six hexadecimal digits each. */
export const ReservationLineDecoder = object(
  {
    name: failover('', string),
    colors: failover(
      {},
      object({ background: maybe(string), text: maybe(string), border: maybe(string) }, 'ReservationLineColorsDecoder'),
    ),
  },
  'ReservationLineDecoder',
);

const JourneyReservationLegDecoder = object(
  {
    departureTime: string,
    arrivalTime: string,
    departureStationName: string,
    arrivalStationName: string,
    line: failover({ name: '', colors: {} }, ReservationLineDecoder),
    reservation: maybe(LegReservationDecoder),
  },
  'JourneyReservationLegDecoder',
);

const JourneyReservationDecoder = object(
  {
    id: number,
    departureTime: string,
    arrivalTime: string,
    departureStationName: string,
    cancellableAfterDeparture: failover(false, JsonDecoder.boolean),
    legs: lenientArray(JourneyReservationLegDecoder, 'JourneyReservationLegsDecoder', LogSource.SEASON_TICKET),
  },
  'JourneyReservationDecoder',
);

/**
 * Reservations with season tickets. Journeys that can't be decoded are left out; if the whole list is missing, decoding
 * fails.
 */
export const SeatReservationDataDecoder = object(
  {
    journeyReservations: lenientArray(JourneyReservationDecoder, 'JourneyReservationsDecoder', LogSource.SEASON_TICKET),
    railcarId: maybe(NumberOrTextDecoder),
    seatNumber: maybe(NumberOrTextDecoder),
  },
  'SeatReservationDataDecoder',
);

export type LegReservation = DecodedValue<typeof LegReservationDecoder>;
export type JourneyReservationLeg = DecodedValue<typeof JourneyReservationLegDecoder>;
export type JourneyReservation = DecodedValue<typeof JourneyReservationDecoder>;
export type SeatReservationData = DecodedValue<typeof SeatReservationDataDecoder>;
