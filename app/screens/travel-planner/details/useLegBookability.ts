import {
  type ItineraryOfferRemoteData,
  useItineraryOfferRemoteData,
} from '../../../travel/offers/ItineraryOfferProvider';
import type { SegmentBookingStatus } from '../../../travel/offers/SegmentBookingStatus';

const findBookability = (data: ItineraryOfferRemoteData, legId: string): SegmentBookingStatus | undefined =>
  data.type === 'success'
    ? data.offer.segmentOffers.find(({ legIds }) => legIds.includes(legId))?.bookability
    : undefined;

/** Whether a leg can be bought; nothing until its journey's price is known. */
export const useLegBookability = (itineraryId: string, legId: string): SegmentBookingStatus | undefined =>
  findBookability(useItineraryOfferRemoteData(itineraryId), legId);
