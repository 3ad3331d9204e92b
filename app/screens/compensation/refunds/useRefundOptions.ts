import { useScreenData } from '../../../core/remoteData/useScreenData';
import type { Trip } from '../../../travel/trips/trip';
import { getRefundOptionsForOrder } from './refundApi';

/** What the traveller would get back for a journey, or for the whole order of another ticket. */
export function useRefundOptions({ orderId, itinerary }: Pick<Trip, 'itinerary' | 'orderId'>, userId: string) {
  return useScreenData(
    () => getRefundOptionsForOrder(userId, orderId, itinerary?.id),
    [userId, orderId, itinerary?.id],
  );
}
