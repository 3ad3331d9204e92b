import moment from 'moment-timezone';
import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { DistributionSourceDecoder } from '../sale-systems/DistributionSource';

const { enumeration, failover, nullable, number, object, optional, string } = JsonDecoder;

export const FlexTicketPassengerType = {
  ADULT: 'ADULT',
  STUDENT: 'STUDENT',
  YOUTH: 'YOUTH',
  OLDER_YOUTH: 'OLDER_YOUTH',
  UNKNOWN: 'UNKNOWN',
} as const;

export const FlexTicketPassengerTypeDecoder = enumeration(FlexTicketPassengerType, 'FlexTicketPassengerTypeDecoder');

export const FlexTicketDecoder = object(
  {
    id: string,
    /** Needed to fetch the receipt. */
    dinteroOrderId: string,
    departureDestination: string,
    arrivalDestination: string,
    /** References of the two stops, such as "SILVER_RAIL:74STH". */
    departureDestinationId: string,
    arrivalDestinationId: string,
    numberOfRidesUsed: number,
    totalNumberOfRides: number,
    validTo: string,
    /** A paid ticket must stay in the list even if its kind of passenger is unknown. */
    passengerType: failover(FlexTicketPassengerType.UNKNOWN, FlexTicketPassengerTypeDecoder),
    saleSystemOrderId: string,
    productDescription: string,
    passengerDescription: string,
    saleSystemOperatorReference: optional(string),
    productId: optional(string),
    saleSystem: DistributionSourceDecoder,
  },
  'FlexTicketDecoder',
);

/** A number of rides between two Swedish stops, within half a year. */
export type FlexTicket = DecodedValue<typeof FlexTicketDecoder>;

export const FlexTicketRideDecoder = object(
  {
    to: string,
    departureTime: string,
    arrivalTime: string,
    line: optional(
      object(
        {
          name: string,
          colors: object({ background: string, border: nullable(string), text: string }, 'ColorsDecoder'),
          modality: string,
        },
        'LineDecoder',
      ),
    ),
  },
  'FlexTicketRideDecoder',
);

export type FlexTicketRide = DecodedValue<typeof FlexTicketRideDecoder>;

const flexTicketIsExpired = ({ validTo }: FlexTicket): boolean => moment().isAfter(validTo);
const flexTicketHasNoMoreRides = ({ numberOfRidesUsed, totalNumberOfRides }: FlexTicket): boolean =>
  numberOfRidesUsed >= totalNumberOfRides;

export const flexTicketIsNotActive = (ticket: FlexTicket): boolean =>
  flexTicketIsExpired(ticket) || flexTicketHasNoMoreRides(ticket);
