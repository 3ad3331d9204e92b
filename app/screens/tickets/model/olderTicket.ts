import { type DecodedValue, type Decoder, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { TicketIdDecoder } from './trip';

const { boolean, failover, object, string } = JsonDecoder;

const text = failover('', string);
const maybe = <Value>(decoder: Decoder<Value>): Decoder<Value | undefined> => failover(undefined, decoder);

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
