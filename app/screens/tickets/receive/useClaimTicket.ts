import { useCallback } from 'react';
import { moveById } from '../../../travel/trips/move-here/moveToThisPhone';
import { useForceReloadActiveTripsRemotely } from '../../../travel/trips/trips-state/activeTrips';

/** Picks up the tickets of a code. They load again in any case: the claim may still go through. */
export function useClaimTicket(): (code: string) => Promise<void> {
  const reloadActiveTrips = useForceReloadActiveTripsRemotely();
  return useCallback(
    async (code) => {
      try {
        await moveById(code, true);
      } finally {
        reloadActiveTrips();
      }
    },
    [reloadActiveTrips],
  );
}
