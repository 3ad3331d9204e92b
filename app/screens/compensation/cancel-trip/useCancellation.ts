import { useCallback, useEffect, useState } from 'react';
import { useReloadedTrips } from '../../../travel/trips/trips-state/useReloadedTrips';
import { type Cancellation, cancelTrip, checkCancellation } from './cancelTrip';

/** Cancels the trip as soon as the screen opens. `cancellation` is undefined until that has ended. */
export function useCancellation(orderId: string, itineraryId: string | undefined) {
  const [cancellation, setCancellation] = useState<Cancellation>();

  useEffect(() => {
    let isCurrent = true;
    const show = (ended: Cancellation) => {
      if (!isCurrent) return;
      setCancellation(ended);
      if (ended.type === 'unclear') ended.later?.then(show);
    };
    setCancellation(undefined);
    cancelTrip({ orderId, itineraryId }).then(show);
    return () => {
      isCurrent = false;
    };
  }, [orderId, itineraryId]);

  const checkAgain = useCallback(async () => {
    setCancellation(undefined);
    setCancellation(await checkCancellation({ orderId, itineraryId }));
  }, [orderId, itineraryId]);

  const isCancelled = cancellation?.type === 'done';
  const isReloaded = useReloadedTrips(isCancelled);
  // Cancelling a whole order removes all of its trips, so there is no need to wait for the reload.
  const isWaiting = itineraryId !== undefined && isCancelled && !isReloaded;
  return { cancellation: isWaiting ? undefined : cancellation, checkAgain };
}
