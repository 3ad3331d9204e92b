import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { ProductDecoder } from '../orders/orderedProduct';
import { AvailableViaZonesDecoder } from './AvailableViaZone';
import { PassengerInformationDecoder } from './zonePassengers';

const { array, combine, object, optional, string } = JsonDecoder;

/** The tariff zone around Oslo. */
export const VOVAV_ZONE_1 = 'RUT:TariffZone:1';

const OfferedProductDecoder = combine(ProductDecoder, object({ id: string }, 'OfferedProductDecoder'));

/** A product that can be ordered by its id. */
export type OfferedProduct = DecodedValue<typeof OfferedProductDecoder>;

export const SingleTicketProductsDecoder = object(
  {
    products: array(OfferedProductDecoder, 'OfferedProductsDecoder'),
    passengerInformation: PassengerInformationDecoder,
    availableViaZones: AvailableViaZonesDecoder,
  },
  'SingleTicketProductsDecoder',
);

/** The offer of a zone ticket. */
export type SingleTicketProducts = DecodedValue<typeof SingleTicketProductsDecoder>;

const ExistingTicketDecoder = object(
  {
    description: string,
    zoneDescription: string,
    validTo: string,
    passengerDescription: string,
    /** Ids of the products that extend this ticket. */
    linkedProducts: array(string, 'LinkedProductsDecoder'),
  },
  'ExistingTicketDecoder',
);

export const ExtraZonesProductsDecoder = object(
  {
    products: array(OfferedProductDecoder, 'OfferedProductsDecoder'),
    existingTickets: array(ExistingTicketDecoder, 'ExistingTicketsDecoder'),
    availableViaZones: optional(AvailableViaZonesDecoder),
  },
  'ExtraZonesProductsDecoder',
);

/** Products that extend a season ticket to more zones. */
export type ExtraZonesProducts = DecodedValue<typeof ExtraZonesProductsDecoder>;
