import { type DecodedValue, JsonDecoder, ok } from '../../core/decoding/JsonDecoder';
import { notNull } from '../../core/decoding/objects';
import { CurrencyAmountWithoutTaxDecoder } from '../../core/formatting/Currency';
import { LogSource } from '../../core/logging/LogSource';
import { remoteLogger } from '../../core/logging/remoteLogger';
import { BookabilityDecoder, isExternalBookable, isFullyBookable, isPartiallyBookable } from './Bookability';
import { DiscountType, isRollingDiscountType, StepfareDiscountTypes } from './Discount';
import { SegmentBookingStatusType } from './SegmentBookingStatus';
import { ConnectedSegmentOfferDecoder, type PriceConfiguration, SegmentOffersDecoder } from './SegmentOffers';

const { array, boolean, object, optional, string } = JsonDecoder;

const ItineraryOfferDecoder = object(
  {
    bookability: BookabilityDecoder,
    connectedSegmentOffers: array(ConnectedSegmentOfferDecoder, 'ConnectedSegmentOffersDecoder'),
    itineraryId: string,
    minimumPrice: optional(CurrencyAmountWithoutTaxDecoder),
    segmentOffers: array(SegmentOffersDecoder, 'SegmentOffersDecoder'),
    shouldShowNewDesign: boolean,
  },
  'ItineraryOfferDecoder',
);

/** The price of one journey, and how it can be bought. */
export type ItineraryOffer = DecodedValue<typeof ItineraryOfferDecoder>;

/** Logs and leaves out offers that can't be decoded. */
const CheckedOfferDecoder = JsonDecoder.Decoder((input) => {
  const result = ItineraryOfferDecoder.decode(input);
  if (result.isOk) return result;
  remoteLogger.warn(LogSource.MULTIMODAL_TICKET, result.error);
  return ok(null);
});

export const ItineraryOffersResponseDecoder = object(
  { itineraryOffers: array(CheckedOfferDecoder, 'ItineraryOffersDecoder').map((offers) => offers.filter(notNull)) },
  'ItineraryOffersResponseDecoder',
);

export type ItineraryOffersResponse = DecodedValue<typeof ItineraryOffersResponseDecoder>;

export const isItineraryOfferFullyBookable = ({ bookability }: ItineraryOffer) => isFullyBookable(bookability);
export const isItineraryOfferPartiallyBookable = ({ bookability }: ItineraryOffer) => isPartiallyBookable(bookability);
export const isItineraryOfferExternalBookable = ({ bookability }: ItineraryOffer) => isExternalBookable(bookability);

const isStepfare = (type: DiscountType) => StepfareDiscountTypes.includes(type);
const isPromotion = (type: DiscountType) =>
  type === DiscountType.PROMOTION_CODE || type === DiscountType.CORPORATE_PROMOTION_CODE;

const hasDiscount = ({ discountInfos }: PriceConfiguration, isWanted: (type: DiscountType) => boolean) =>
  discountInfos.some(({ discountType }) => isWanted(discountType));

const hasDiscountedTicket = ({ segmentOffers }: ItineraryOffer, isWanted: (type: DiscountType) => boolean) =>
  segmentOffers.some(({ priceConfigurations }) => priceConfigurations.some((one) => hasDiscount(one, isWanted)));

export const isItineraryOfferDiscounted = (offer: ItineraryOffer) => hasDiscountedTicket(offer, () => true);
export const isItineraryOfferStepfareDiscounted = (offer: ItineraryOffer) => hasDiscountedTicket(offer, isStepfare);
export const isItineraryOfferRollingDiscountDiscounted = (offer: ItineraryOffer) =>
  hasDiscountedTicket(offer, isRollingDiscountType);
export const isItineraryOfferPromoted = (offer: ItineraryOffer) => hasDiscountedTicket(offer, isPromotion);
export const isPriceConfigurationStepfare = (configuration: PriceConfiguration) =>
  hasDiscount(configuration, isStepfare);

/** The same offer with only those segments that can be bought here. */
export const getBookableItineraryOffer = (offer: ItineraryOffer): ItineraryOffer => ({
  ...offer,
  segmentOffers: offer.segmentOffers.filter(
    ({ bookability }) => bookability.type === SegmentBookingStatusType.BOOKABLE,
  ),
});
