import { useCallback, useEffect, useState } from 'react';
import { useHasInternet } from '../../../core/lifecycle/networkState';
import { useReloadedTrips } from '../../../travel/trips/trips-state/useReloadedTrips';
import { type Cancellation, cancelTrip, settleCancellation } from './cancelTrip';

/** Cancels the trip as soon as the screen is shown. Nothing comes back while that is under way. */
export function useCancellation(orderId: string, itineraryId: string | undefined) {
  const [cancellation, setCancellation] = useState<Cancellation>();
  const hasInternet = useHasInternet();

  useEffect(() => {
    let isCurrent = true;
    setCancellation(undefined);
    cancelTrip({ orderId, itineraryId }).then((ended) => isCurrent && setCancellation(ended));
    return () => {
      isCurrent = false;
    };
  }, [orderId, itineraryId]);

  const checkAgain = useCallback(async () => {
    setCancellation(undefined);
    setCancellation(await settleCancellation({ orderId, itineraryId }));
  }, [orderId, itineraryId]);

  const isUnclear = cancellation?.type === 'unclear';
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the returning network is a reason to check by itself
  useEffect(() => {
    if (hasInternet && isUnclear) checkAgain();
  }, [hasInternet]);

  const isCancelled = cancellation?.type === 'cancelled';
  const isReloaded = useReloadedTrips(isCancelled);
  // The other trips of an order that is cancelled as a whole are gone, too: there is nothing to wait for.
  const isWaiting = itineraryId !== undefined && isCancelled && !isReloaded;
  return { cancellation: isWaiting ? undefined : cancellation, checkAgain };
}
