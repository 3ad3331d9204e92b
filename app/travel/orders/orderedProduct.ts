import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { notNull } from '../../core/decoding/objects';
import { DiscountInfoDecoder } from '../offers/Discount';
import { LocalOperatorPlaceDataDecoder } from './LocalOperatorPlace';

const { array, failover, number, object, optional, string } = JsonDecoder;

/** The price for one passenger. */
const ProductDetailDecoder = object(
  {
    passengerType: optional(string),
    /** The category as travellers read it, such as "Voksen". */
    passengerCategory: optional(string),
    productDescription: optional(string),
    amountInOere: optional(number),
    /** Discounts of unknown types are left out: the ticket is valid without them. */
    discountInfos: optional(
      array(failover(null, DiscountInfoDecoder), 'DiscountInfosDecoder').map((infos) => infos.filter(notNull)),
    ),
  },
  'ProductDetailDecoder',
);

const OrderedSupplementDecoder = object({ supplementType: string, description: string }, 'OrderedSupplementDecoder');

/** Used for offers and orders. Almost everything is optional, so that a paid order can always be read. */
export const ProductDecoder = object(
  {
    id: optional(string),
    operator: optional(string),
    operatorName: optional(string),
    description: optional(string),
    validFrom: optional(string),
    durationDetails: optional(
      object({ duration: optional(string), durationInMinutes: optional(number) }, 'DurationDetailsDecoder'),
    ),
    zoneData: optional(
      object(
        {
          description: optional(string),
          from: optional(string),
          to: optional(string),
          fromId: optional(string),
          toId: optional(string),
        },
        'ZoneDataDecoder',
      ),
    ),
    localOperatorPlaceData: failover(undefined, LocalOperatorPlaceDataDecoder),
    /** Zones that the traveller added on the way. The backend doesn't send them; the app fills them in. */
    selectedViaZoneIds: optional(array(string, 'ViaZoneIdsDecoder')),
    /** Extras that are bought together with a season ticket. */
    supplementProducts: optional(
      array(failover(null, OrderedSupplementDecoder), 'OrderedSupplementsDecoder').map((list) => list.filter(notNull)),
    ),
    priceOptions: optional(
      array(
        object(
          {
            amountInOere: optional(number),
            details: optional(array(ProductDetailDecoder, 'ProductDetailsDecoder')),
          },
          'PriceOptionDecoder',
        ),
        'PriceOptionsDecoder',
      ),
    ),
  },
  'ProductDecoder',
);

/** A zone or period ticket, offered or ordered. */
export type Product = DecodedValue<typeof ProductDecoder>;

/** The unit of a product's validity. Zone tickets are valid for hours, period products for longer. */
export const DurationType = { HOUR: 'HOUR', DAY: 'DAY', WEEK: 'WEEK', MONTH: 'MONTH', YEAR: 'YEAR' } as const;

export const productIsZoneTicket = ({ durationDetails }: Pick<Product, 'durationDetails'>): boolean =>
  durationDetails?.duration === DurationType.HOUR;
