import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { notNull } from '../../core/decoding/objects';
import { DiscountInfoDecoder } from '../offers/Discount';
import { LocalOperatorPlaceDataDecoder } from './LocalOperatorPlace';

const { array, failover, number, object, optional, string } = JsonDecoder;

/** What one passenger pays. */
const ProductDetailDecoder = object(
  {
    passengerType: optional(string),
    /** What travellers read, such as "Voksen". */
    passengerCategory: optional(string),
    productDescription: optional(string),
    amountInOere: optional(number),
    /** Without the kinds that the app doesn't know: they take nothing from the ticket. */
    discountInfos: optional(
      array(failover(null, DiscountInfoDecoder), 'DiscountInfosDecoder').map((infos) => infos.filter(notNull)),
    ),
  },
  'ProductDetailDecoder',
);

const OrderedSupplementDecoder = object({ supplementType: string, description: string }, 'OrderedSupplementDecoder');

/** Offers and orders name products alike; an order that is paid for must stay readable whatever it leaves out. */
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
    /** Zones that the traveller added on the way. The app itself puts them here: no order tells them. */
    selectedViaZoneIds: optional(array(string, 'ViaZoneIdsDecoder')),
    /** What is bought along with a season ticket. */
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

/** How long period products are valid. Those for some hours are zone tickets. */
export const DurationType = { HOUR: 'HOUR', DAY: 'DAY', WEEK: 'WEEK', MONTH: 'MONTH', YEAR: 'YEAR' } as const;

export const productIsZoneTicket = ({ durationDetails }: Pick<Product, 'durationDetails'>): boolean =>
  durationDetails?.duration === DurationType.HOUR;
