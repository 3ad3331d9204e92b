import { useRetry } from '../../../core/remoteData/failedReads';
import { useFetchRequest } from '../../../core/remoteData/useFetchRequest';
import type { Trip } from '../../../travel/trips/trip';
import { getRefundOptionsForOrder } from './refundApi';

/** What the traveller would get back for a journey, or for the whole order of another ticket; after a failure they load again when the network returns. */
export function useRefundOptions({ orderId, itinerary }: Pick<Trip, 'itinerary' | 'orderId'>, userId: string) {
  const [options, load] = useFetchRequest(
    () => getRefundOptionsForOrder(userId, orderId, itinerary?.id),
    [userId, orderId, itinerary?.id],
  );
  useRetry(options.type === 'error', load);
  return [options, load] as const;
}
