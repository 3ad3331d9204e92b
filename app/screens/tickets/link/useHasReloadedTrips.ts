import { useEffect, useState } from 'react';
import { waitAtMost } from '../../../core/lifecycle/waitAtMost';
import { getUserStateFromAsyncStorage } from '../../../core/session/storedUser';
import { useUserId } from '../../../core/session/userIdAtom';
import { getTicketsAndTripsFromLocalStorage } from '../../../travel/trips/on-this-phone/localTicketsAndTrips';
import { forceReloadActiveTrips, useActiveTripsRemoteState } from '../../../travel/trips/trips-state/activeTrips';

/** Milliseconds to wait for the app to find out who is signed in. */
const LONGEST_RESTORE = 5000;

/**
 * Reloads the traveller's trips, since the stored ones may lack the newest. Returns true when loading has ended, even
 * with a failure, or when nobody is signed in.
 */
export function useHasReloadedTrips(): boolean {
  const userId = useUserId();
  const [hasAsked, setHasAsked] = useState(false);
  const [hasPhoneTold, setHasPhoneTold] = useState(false);
  const [isNobodyThere, setIsNobodyThere] = useState(false);
  const isLoading = useActiveTripsRemoteState() === 'loading';

  useEffect(() => {
    let isCurrent = true;
    const leave = () => {
      isCurrent = false;
    };
    if (userId) {
      forceReloadActiveTrips();
      setHasAsked(true);
      // Without a network, loading can fail before the stored trips have been read.
      waitAtMost(getTicketsAndTripsFromLocalStorage(userId)).finally(() => isCurrent && setHasPhoneTold(true));
      return leave;
    }
    // The link may have just started the app, which may still be restoring the login.
    const giveUp = () => isCurrent && setIsNobodyThere(true);
    getUserStateFromAsyncStorage().then((stored) => stored ?? giveUp());
    const timer = setTimeout(giveUp, LONGEST_RESTORE);
    return () => {
      leave();
      clearTimeout(timer);
    };
  }, [userId]);

  return userId ? hasAsked && hasPhoneTold && !isLoading : isNobodyThere;
}
