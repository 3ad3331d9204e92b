import { useEffect, useState } from 'react';
import { appStore } from '../../../core/state/appStore';
import { forceReloadActiveTrips } from './activeTrips';
import { activeTripsAndTickets } from './activeTripsAndTickets';

/** Milliseconds for which a traveller is kept from the good news. */
const LONGEST_RELOAD = 3000;

/** Turns true when a load that began after the flag was raised has succeeded. */
export function useReloadActiveTripsSuccess(isWaiting: boolean): boolean {
  const [isReloaded, setIsReloaded] = useState(false);
  useEffect(() => {
    setIsReloaded(false);
    if (!isWaiting) return;
    forceReloadActiveTrips();
    const { remoteStateAtom } = activeTripsAndTickets;
    return appStore.sub(remoteStateAtom, () => {
      if (appStore.get(remoteStateAtom) === 'hasValue') setIsReloaded(true);
    });
  }, [isWaiting]);
  return isWaiting && isReloaded;
}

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
