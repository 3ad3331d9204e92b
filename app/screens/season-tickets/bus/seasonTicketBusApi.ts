import type { Moment } from 'moment-timezone';
import { type DecodedValue, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { CurrencyDecoder } from '../../../core/formatting/Currency';
import { baseFetchPost, baseFetchPut } from '../../../core/http/typedFetch';
import { urlPath } from '../../../core/http/urlPath';
import { bookingBaseUrl } from '../../../travel/offers/bookingEndpoints';
import { SeasonTicketOperatorInBooking } from '../../../travel/operators/SeasonTicketOperator';
import { CreatedOrderDecoder, formatStart } from '../../../travel/period-products/periodOrders';
import {
  type AvailableSeasonTicket,
  DurationDecoder,
  SupplementProductDecoder,
} from '../../../travel/period-products/seasonTicketProducts';

const busUrl = `${bookingBaseUrl}/api/period-ticket/bus`;

const { array, number, object, optional, string } = JsonDecoder;

const ZoneStopsDecoder = array(object({ busStopId: string, name: string }, 'ZoneStopDecoder'), 'ZoneStopsDecoder');

const AvailableSeasonTicketBusDecoder = object(
  {
    id: string,
    /** In øre. */
    totalPrice: number,
    passengerType: string,
    passengerTypeName: string,
    passengerTypeDescription: string,
    passengerTypeShortDescription: optional(string),
    description: string,
    duration: DurationDecoder,
    fromZone: string,
    fromZoneStops: ZoneStopsDecoder,
    toZone: string,
    toZoneStops: ZoneStopsDecoder,
    supplementProducts: optional(array(SupplementProductDecoder, 'SupplementProductsDecoder')),
    infoMessage: optional(string),
    discountContractId: optional(string),
    discountAmount: optional(number),
    currency: optional(CurrencyDecoder),
  },
  'AvailableSeasonTicketBusDecoder',
);

/** A season ticket for the operator's own buses. */
export type AvailableSeasonTicketBus = DecodedValue<typeof AvailableSeasonTicketBusDecoder>;

const SeasonTicketBusProductsResponseDecoder = object(
  { availableTickets: array(AvailableSeasonTicketBusDecoder, 'AvailableSeasonTicketsBusDecoder') },
  'SeasonTicketBusProductsResponseDecoder',
);

const OPERATOR = { id: SeasonTicketOperatorInBooking.TAVO_BUSS, name: 'Tavo Buss', description: '' };

/** Bus tickets have no supplements. */
const toAvailableSeasonTicket = ({
  fromZone,
  fromZoneStops,
  toZone,
  toZoneStops,
  ...product
}: AvailableSeasonTicketBus): AvailableSeasonTicket => ({ ...product, operator: OPERATOR, supplementProducts: [] });

/** `from` and `to` are the seller's names for the stops. The products are the same for every start. */
export const fetchSeasonTicketProductsBus = async (from: string, to: string): Promise<AvailableSeasonTicket[]> =>
  (
    await baseFetchPost(`${busUrl}/search`, { from, to }, SeasonTicketBusProductsResponseDecoder, { isPersonal: true })
  ).availableTickets.map(toAvailableSeasonTicket);

export const createSeasonTicketBusOrder = (productId: string, validFrom: Moment): Promise<{ id: string }> =>
  baseFetchPut(urlPath`${busUrl}/order/${productId}`, { validFrom: formatStart(validFrom) }, CreatedOrderDecoder);
