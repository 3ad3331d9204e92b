import type { SegmentOffers } from '../../../travel/offers/SegmentOffers';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { segmentIsActionable } from '../../../travel/orders/segments';

/** Whether the traveller has anything to choose before the summary. */
export const needsConfiguration = (
  { journeys }: Pick<BookingDetails, 'journeys'>,
  segmentOffers: Pick<SegmentOffers, 'priceConfigurations'>[],
): boolean =>
  segmentOffers.some(({ priceConfigurations }) => priceConfigurations.length > 1) ||
  journeys
    .flatMap(({ segments }) => segments)
    .some((segment) => segmentIsActionable({ priceConfigurations: [] }, segment));
