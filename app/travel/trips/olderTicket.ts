import { type DecodedValue, JsonDecoder, ok } from '../../core/decoding/JsonDecoder';
import { maybe } from '../../core/decoding/maybe';
import { lenientArray } from '../../core/decoding/recovery';
import { TicketIdDecoder } from './trip';

const { boolean, failover, object, string } = JsonDecoder;

const text = failover('', string);
const anything = JsonDecoder.Decoder<unknown>(ok);

const OlderLegDecoder = object(
  {
    departureTime: string,
    arrivalTime: string,
    realTimeDepartureTime: maybe(string),
    realTimeArrivalTime: maybe(string),
    /** Whatever they hold: that they are there says that the leg runs otherwise. */
    alternativeTransport: anything,
    cancellationInfo: anything,
  },
  'OlderLegDecoder',
);
export type OlderLeg = DecodedValue<typeof OlderLegDecoder>;

/** A ticket of the older kind. Members that only one screen reads stay in the record and are read there. */
export const TicketDecoder = object(
  {
    ticketId: TicketIdDecoder,
    orderId: text,
    ticketType: text,
    isBusTicket: failover(false, boolean),
    validFrom: string,
    validTo: string,
    cancelledAt: maybe(string),
    stationFrom: text,
    stationTo: text,
    stationFromCity: text,
    stationToCity: text,
    zoneInfo: text,
    operator: text,
    operatorDisplayName: text,
    passengerCategoryDescription: text,
    taxiStatus: maybe(string),
    legs: maybe(lenientArray(OlderLegDecoder, 'OlderLegsDecoder')),
    belongsToThisDevice: failover(true, boolean),
    validationData: maybe(
      object(
        { token: string, fetchFrom: string, fetchTo: string, qrCode: maybe(string) },
        'OlderTicketValidationDataDecoder',
      ),
    ),
  },
  'TicketDecoder',
);

export type Ticket = DecodedValue<typeof TicketDecoder> & { type: 'ticket' };
