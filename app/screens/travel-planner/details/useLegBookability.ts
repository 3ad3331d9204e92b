import {
  type ItineraryOfferRemoteData,
  useItineraryOfferRemoteData,
} from '../../../travel/offers/ItineraryOfferProvider';
import { type SegmentBookingStatus, SegmentBookingStatusType } from '../../../travel/offers/SegmentBookingStatus';

const findBookability = (data: ItineraryOfferRemoteData, legId: string): SegmentBookingStatus | undefined =>
  data.type === 'success'
    ? data.offer.segmentOffers.find(({ legIds }) => legIds.includes(legId))?.bookability
    : undefined;

/** Whether a leg can be bought; undefined until the price of its journey is known. */
export const useLegBookability = (itineraryId: string, legId: string): SegmentBookingStatus | undefined =>
  findBookability(useItineraryOfferRemoteData(itineraryId), legId);

/** Legs that the offer doesn't mention can be bought. */
export const getBookabilityTypeForLeg = (leg: { id: string }, data: ItineraryOfferRemoteData) =>
  findBookability(data, leg.id)?.type ?? SegmentBookingStatusType.BOOKABLE;
