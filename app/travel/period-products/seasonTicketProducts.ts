import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { CurrencyDecoder } from '../../core/formatting/Currency';
import { SeasonTicketOperatorDecoder } from '../operators/SeasonTicketOperator';
import { AvailableViaZonesDecoder } from './AvailableViaZone';

/** Only the types that the app treats differently. The backend has more, and may add others. */
export const SeasonPassengerType = { ADULT: 'ADULT', EMPLOYEE_DISCOUNT: 'EMPLOYEE_DISCOUNT' } as const;

export const ValidForTimeUnit = { DAYS: 'DAYS' } as const;

export const SupplementType = { SEAT_RESERVATION: 'SEAT_RESERVATION', ZONE_SUPPLEMENT: 'ZONE_SUPPLEMENT' } as const;

const { array, enumeration, number, object, optional, string } = JsonDecoder;

export const DurationDecoder = object({ validFor: number, validForTimeUnit: string }, 'DurationDecoder');

/** The length of validity, such as 30 "DAYS". */
export type Duration = DecodedValue<typeof DurationDecoder>;

export const SupplementProductDecoder = object(
  {
    id: string,
    supplementType: enumeration(SupplementType, 'SupplementTypeDecoder'),
    description: string,
    /** In øre, added to the price of the ticket. */
    price: number,
    infoMessage: optional(string),
  },
  'SupplementProductDecoder',
);

export type SupplementProduct = DecodedValue<typeof SupplementProductDecoder>;

const SeasonTicketProductRecordDecoder = object(
  {
    id: string,
    /** In øre. */
    price: number,
    passengerType: string,
    passengerTypeName: string,
    passengerTypeDescription: string,
    passengerTypeShortDescription: optional(string),
    description: string,
    duration: DurationDecoder,
    supplementProducts: optional(array(SupplementProductDecoder, 'SupplementProductsDecoder')),
    infoMessage: optional(string),
    discountContractId: optional(string),
    discountAmount: optional(number),
    operator: SeasonTicketOperatorDecoder,
    currency: optional(CurrencyDecoder),
    zonesInfoMessage: optional(
      object({ shortDescription: string, longDescription: string }, 'ZonesInfoMessageDecoder'),
    ),
  },
  'SeasonTicketProductRecordDecoder',
);

/** A season ticket as its search finds it. */
export type SeasonTicketProductRecord = DecodedValue<typeof SeasonTicketProductRecordDecoder>;

export const SeasonTicketProductsResponseDecoder = object(
  {
    products: array(SeasonTicketProductRecordDecoder, 'SeasonTicketProductRecordsDecoder'),
    availableViaZones: AvailableViaZonesDecoder,
  },
  'SeasonTicketProductsResponseDecoder',
);

export type SeasonTicketProductsResponse = DecodedValue<typeof SeasonTicketProductsResponseDecoder>;

/** A season ticket as the screens use it. */
export interface AvailableSeasonTicket extends Omit<SeasonTicketProductRecord, 'price' | 'supplementProducts'> {
  /** In øre, without supplements. */
  totalPrice: number;
  supplementProducts: SupplementProduct[];
}

export const mapToAvailableSeasonTicket = ({
  price,
  supplementProducts = [],
  ...product
}: SeasonTicketProductRecord): AvailableSeasonTicket => ({ ...product, totalPrice: price, supplementProducts });
