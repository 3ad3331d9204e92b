import { useCallback, useEffect, useState } from 'react';
import { useHasInternet } from '../../../core/lifecycle/networkState';
import { useReloadActiveTripsSuccess } from '../../../travel/trips/trips-state/activeTrips';
import { type Cancellation, cancelTrip, settleCancellation } from './cancelTrip';

/** How long a success waits for the trips that are left. */
const LONGEST_RELOAD = 3000;

/** Cancels the trip as soon as the screen is shown. Nothing comes back while that is under way. */
export function useCancellation(orderId: string, itineraryId: string) {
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
  const isReloaded = useReloadActiveTripsSuccess(isCancelled);
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    setIsLate(false);
    if (!isCancelled) return;
    const timer = setTimeout(() => setIsLate(true), LONGEST_RELOAD);
    return () => clearTimeout(timer);
  }, [isCancelled]);

  return { cancellation: isCancelled && !isReloaded && !isLate ? undefined : cancellation, checkAgain };
}
