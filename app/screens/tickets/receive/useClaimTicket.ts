import { useCallback } from 'react';
import { moveById } from '../../../travel/trips/move-here/moveToThisPhone';
import { useForceReloadActiveTripsRemotely } from '../../../travel/trips/trips-state/activeTrips';

/** Picks up the tickets of a code, and gives whether they are here. They load again in any case: the claim may still go through. */
export function useClaimTicket(): (code: string) => Promise<boolean> {
  const reloadActiveTrips = useForceReloadActiveTripsRemotely();
  return useCallback(
    async (code) => {
      try {
        return await moveById(code, true);
      } finally {
        reloadActiveTrips();
      }
    },
    [reloadActiveTrips],
  );
}
