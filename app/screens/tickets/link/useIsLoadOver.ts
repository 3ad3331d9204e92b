import { useEffect, useState } from 'react';
import { inTime } from '../../../core/lifecycle/inTime';
import { getUserStateFromAsyncStorage } from '../../../core/session/storedUser';
import { useUserId } from '../../../core/session/userIdAtom';
import { getTicketsAndTripsFromLocalStorage } from '../../../travel/trips/on-this-phone/localTicketsAndTrips';
import { forceReloadActiveTrips, useActiveTripsRemoteState } from '../../../travel/trips/trips-state/activeTrips';

/** Milliseconds in which a start of the app finds out who is signed in. */
const LONGEST_RESTORE = 5000;

/**
 * Asks for the traveller's trips, and turns true when that has ended, well or not: what the phone remembers may lack the
 * newest ones. Also true when nobody is signed in.
 */
export function useIsLoadOver(): boolean {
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
      // In a tunnel the load can fail before the phone has looked up what it remembers.
      inTime(getTicketsAndTripsFromLocalStorage(userId)).finally(() => isCurrent && setHasPhoneTold(true));
      return leave;
    }
    // The app may have been started by the link, and still be looking for its traveller.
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
