import { useCallback, useEffect, useState } from 'react';
import { useReloadedTrips } from '../../../travel/trips/trips-state/useReloadedTrips';
import { type Cancellation, cancelTrip, settleCancellation } from './cancelTrip';

/** Cancels the trip as soon as the screen is shown. Nothing comes back while that is under way. */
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
    setCancellation(await settleCancellation({ orderId, itineraryId }));
  }, [orderId, itineraryId]);

  const isCancelled = cancellation?.type === 'done';
  const isReloaded = useReloadedTrips(isCancelled);
  // The other trips of an order that is cancelled as a whole are gone, too: there is nothing to wait for.
  const isWaiting = itineraryId !== undefined && isCancelled && !isReloaded;
  return { cancellation: isWaiting ? undefined : cancellation, checkAgain };
}
