import { useCallback } from 'react';
import { moveById } from '../../../travel/trips/move-here/moveToThisPhone';
import { useForceReloadActiveTripsRemotely } from '../../../travel/trips/trips-state/activeTrips';

/**
 * Claims the tickets of a code; resolves to whether they are on this phone. Trips reload even after an error, as the
 * claim may have succeeded.
 */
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
