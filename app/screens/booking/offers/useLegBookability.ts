import { useItineraryOfferRemoteData } from './ItineraryOfferProvider';
import type { SegmentBookingStatus } from './SegmentBookingStatus';

/** Whether a leg can be bought; nothing until its journey's price is known. */
export function useLegBookability(itineraryId: string, legId: string): SegmentBookingStatus | undefined {
  const data = useItineraryOfferRemoteData(itineraryId);
  if (data.type !== 'success') return undefined;
  return data.offer.segmentOffers.find(({ legIds }) => legIds.includes(legId))?.bookability;
}
