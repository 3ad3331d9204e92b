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

/** The sales system of a group of tickets. */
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

/** Special features of a group's places. The backend may send other types too. */
export const AccommodationSellingPointType = { COUCHETTE_ONLY: 'COUCHETTE_ONLY' } as const;

const anything: Decoder<unknown> = JsonDecoder.succeed;

/** Accepts null and missing values unchanged, as the chosen ticket is sent back to its seller. */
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

/** Where and how long a zone ticket is valid. */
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
  /** The ticket is discounted if this isn't null. */
  discount: anything,
  /** How flexible the ticket is, in the terms of the sales platform. */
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

/** For a booked segment, where more members can be null. Null discounts are decoded as an empty list. */
export const BookedPriceConfigurationDecoder = object(
  {
    ...priceConfigurationMembers,
    type: nullable(string),
    discountInfos: nullable(discountInfos).map((infos) => infos ?? []),
    soldOut: optional(boolean),
  },
  'BookedPriceConfigurationDecoder',
);

/** One kind of ticket for a segment, with its price. */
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

/** The tickets with the same flexibility. */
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

/** The price of tickets that are bought together. */
export type ConnectedSegmentOffer = DecodedValue<typeof ConnectedSegmentOfferDecoder>;
