import { useCallback } from 'react';
import { claimPickupCode } from '../../../travel/trips/api/pickupCodeApi';
import { useForceReloadActiveTripsRemotely } from '../../../travel/trips/trips-state/activeTrips';

/** Picks up the tickets of a code. They load again in any case: a claim whose answer was lost may have gone through. */
export function useClaimTicket(): (code: string) => Promise<void> {
  const reloadActiveTrips = useForceReloadActiveTripsRemotely();
  return useCallback(
    async (code) => {
      try {
        await claimPickupCode(code);
      } finally {
        reloadActiveTrips();
      }
    },
    [reloadActiveTrips],
  );
}
