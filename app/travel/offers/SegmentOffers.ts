import { type DecodedValue, type Decoder, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { CurrencyAmountWithoutTaxDecoder, CurrencyDecoder } from '../../core/formatting/Currency';
import { DurationDecoder } from '../../core/formatting/Duration';
import { DiscountInfoDecoder } from './Discount';
import { LegInGroupDecoder } from './LegInGroup';
import { SegmentBookingStatusDecoder } from './SegmentBookingStatus';
import { ValueTagDecoder } from './ValueTag';

export const SegmentType = {
  LEG: 'LEG',
  MULTI_LEG: 'MULTI_LEG',
  NOT_BOOKABLE_FLEX_TICKET: 'NOT_BOOKABLE_FLEX_TICKET',
  INVALID_EMPLOYEE_RIGHTS: 'INVALID_EMPLOYEE_RIGHTS',
} as const;

export const GroupType = { NON_FLEX: 'NON_FLEX', SEMI_FLEX: 'SEMI_FLEX', FULL_FLEX: 'FULL_FLEX' } as const;

/** The sales system that sells a group. */
export const SaleSource = {
  ENTUR_OFFER: 'ENTUR_OFFER',
  TURNIT_OFFER: 'TURNIT_OFFER',
  SILVER_RAIL_OFFER: 'SILVER_RAIL_OFFER',
  TURNIT_IMS_OFFER: 'TURNIT_IMS_OFFER',
} as const;

export const SellingPointType = {
  CHANGEABLE: 'CHANGEABLE',
  NON_CHANGEABLE: 'NON_CHANGEABLE',
  NON_REFUNDABLE: 'NON_REFUNDABLE',
  REFUNDABLE: 'REFUNDABLE',
  FAMILY_DISCOUNT: 'FAMILY_DISCOUNT',
  NON_FAMILY_DISCOUNT: 'NON_FAMILY_DISCOUNT',
} as const;

const { array, boolean, enumeration, nullable, number, object, optional, string } = JsonDecoder;

export const PriceDecoder = object(
  { amountInMonetaryUnit: string, currency: CurrencyDecoder, value: number },
  'PriceDecoder',
);

export type Price = DecodedValue<typeof PriceDecoder>;

export const SellingPointDecoder = object(
  { description: string, included: boolean, type: enumeration(SellingPointType, 'SellingPointTypeDecoder') },
  'SellingPointDecoder',
);

export const ValueTagForGroupDecoder = object(
  { name: string, valueTagType: ValueTagDecoder },
  'ValueTagForGroupDecoder',
);

export type ValueTagForGroup = DecodedValue<typeof ValueTagForGroupDecoder>;

/** What a group tells of its places. There are more kinds than the app knows. */
export const AccommodationSellingPointType = { COUCHETTE_ONLY: 'COUCHETTE_ONLY' } as const;

const anything: Decoder<unknown> = JsonDecoder.succeed;

/** Left out or null. Both stay as they came: the ticket that is chosen goes back to its seller. */
const lacking = <Value>(decoder: Decoder<Value>) => nullable(optional(decoder));

const PriceConfigurationSummaryDecoder = object(
  {
    from: string,
    to: string,
    numberOfZones: lacking(number),
    zoneIds: lacking(array(string, 'ZoneIdsDecoder')),
    validDuration: lacking(DurationDecoder),
    validFrom: string,
  },
  'PriceConfigurationSummaryDecoder',
);

/** What a ticket by zones covers. */
export type PriceConfigurationSummary = DecodedValue<typeof PriceConfigurationSummaryDecoder>;

const discountInfos = array(DiscountInfoDecoder, 'DiscountInfosDecoder');

const PriceConfigurationSellingPointDecoder = object(
  { description: string, included: boolean, footNoteText: lacking(string) },
  'PriceConfigurationSellingPointDecoder',
);

const priceConfigurationMembers = {
  id: string,
  name: string,
  type: string,
  description: lacking(string),
  infoMessage: lacking(string),
  totalPrice: CurrencyAmountWithoutTaxDecoder,
  discountInfos,
  /** Anything but null marks a ticket with a discount. */
  discount: anything,
  /** Its flexibility, in the words of the sales platform. */
  enturGrouping: lacking(string),
  soldOut: boolean,
  /** What the ticket includes, and what not. */
  sellingPoint: lacking(array(PriceConfigurationSellingPointDecoder, 'PriceConfigurationSellingPointsDecoder')),
  products: lacking(
    array(
      object(
        { name: lacking(string), description: lacking(string), passenger: lacking(anything) },
        'PriceConfigurationProductDecoder',
      ),
      'PriceConfigurationProductsDecoder',
    ),
  ),
  summary: lacking(PriceConfigurationSummaryDecoder),
  authorities: lacking(array(string, 'AuthoritiesDecoder')),
};

export const PriceConfigurationDecoder = object(priceConfigurationMembers, 'PriceConfigurationDecoder');

/** On a booked segment more members may be null; no discounts are an empty list here too. */
export const BookedPriceConfigurationDecoder = object(
  {
    ...priceConfigurationMembers,
    type: nullable(string),
    discountInfos: nullable(discountInfos).map((infos) => infos ?? []),
    soldOut: optional(boolean),
  },
  'BookedPriceConfigurationDecoder',
);

/** A priced choice of ticket for one segment. */
export type PriceConfiguration = DecodedValue<typeof PriceConfigurationDecoder>;

export const PriceConfigurationGroupDecoder = object(
  {
    accommodationSellingPoints: array(
      object({ name: string, accommodationSellingPointType: string }, 'AccommodationSellingPointDecoder'),
      'AccommodationSellingPointsDecoder',
    ),
    description: optional(string),
    type: enumeration(GroupType, 'GroupTypeDecoder'),
    fromPrice: PriceDecoder,
    legsInGroup: array(LegInGroupDecoder, 'LegsInGroupDecoder'),
    name: string,
    originalPrice: optional(PriceDecoder),
    priceConfigurationIds: array(string, 'PriceConfigurationIdsDecoder'),
    saleSource: enumeration(SaleSource, 'SaleSourceDecoder'),
    sellingPoint: array(SellingPointDecoder, 'SellingPointsDecoder'),
    soldOut: boolean,
    valueTagForGroup: optional(ValueTagForGroupDecoder),
  },
  'PriceConfigurationGroupDecoder',
);

/** The tickets of one flexibility. */
export type PriceConfigurationGroup = DecodedValue<typeof PriceConfigurationGroupDecoder>;

export const SegmentMetadataDecoder = object(
  {
    from: string,
    to: string,
    departureScheduled: string,
    arrivalScheduled: string,
    operator: array(string, 'OperatorsDecoder'),
    mode: array(string, 'ModesDecoder'),
  },
  'SegmentMetadataDecoder',
);

export type SegmentMetadata = DecodedValue<typeof SegmentMetadataDecoder>;

export const SegmentOffersDecoder = object(
  {
    bookability: SegmentBookingStatusDecoder,
    id: string,
    priceConfigurations: array(PriceConfigurationDecoder, 'PriceConfigurationsDecoder'),
    legIds: array(string, 'LegIdsDecoder'),
    groups: array(PriceConfigurationGroupDecoder, 'PriceConfigurationGroupsDecoder'),
    segmentMetadata: optional(SegmentMetadataDecoder),
    shouldShowNewDesign: boolean,
    type: enumeration(SegmentType, 'SegmentTypeDecoder'),
  },
  'SegmentOffersDecoder',
);

export type SegmentOffers = DecodedValue<typeof SegmentOffersDecoder>;

export const ConnectedPriceConfigurationDecoder = object(
  {
    id: string,
    price: CurrencyAmountWithoutTaxDecoder,
    priceWithoutDiscount: optional(CurrencyAmountWithoutTaxDecoder),
    forced: boolean,
    description: optional(string),
  },
  'ConnectedPriceConfigurationDecoder',
);

export const ConnectedSegmentOfferDecoder = object(
  {
    connectedPriceConfigurations: array(ConnectedPriceConfigurationDecoder, 'ConnectedPriceConfigurationsDecoder'),
    price: CurrencyAmountWithoutTaxDecoder,
  },
  'ConnectedSegmentOfferDecoder',
);

/** What certain choices cost together. */
export type ConnectedSegmentOffer = DecodedValue<typeof ConnectedSegmentOfferDecoder>;
