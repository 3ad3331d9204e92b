import { useEffect, useState } from 'react';
import { useReloadActiveTripsSuccess } from './activeTrips';

/** Milliseconds for which a traveller is kept from the good news. */
const LONGEST_RELOAD = 3000;

/** Loads the trips anew once the flag is raised. Turns true when they are there, or when that takes too long. */
export function useReloadedTrips(isWaiting: boolean): boolean {
  const isReloaded = useReloadActiveTripsSuccess(isWaiting);
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    setIsLate(false);
    if (!isWaiting) return;
    const timer = setTimeout(() => setIsLate(true), LONGEST_RELOAD);
    return () => clearTimeout(timer);
  }, [isWaiting]);
  return isWaiting && (isReloaded || isLate);
}
