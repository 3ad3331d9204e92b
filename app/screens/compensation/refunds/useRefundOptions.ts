import { useScreenData } from '../../../core/remoteData/useScreenData';
import type { Trip } from '../../../travel/trips/trip';
import { getRefundOptionsForOrder } from './refundApi';

/** The refund for a journey or, for other tickets, for the whole order. */
export function useRefundOptions({ orderId, itinerary }: Pick<Trip, 'itinerary' | 'orderId'>, userId: string) {
  return useScreenData(
    () => getRefundOptionsForOrder(userId, orderId, itinerary?.id),
    [userId, orderId, itinerary?.id],
  );
}
