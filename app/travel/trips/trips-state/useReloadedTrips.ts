import { useEffect, useState } from 'react';
import { appStore } from '../../../core/state/appStore';
import { forceReloadActiveTrips } from './activeTrips';
import { activeTripsAndTickets } from './activeTripsAndTickets';
import { LONGEST_RELOAD } from './awaitReloadedTrips';

/** Reloads when `isWaiting` turns true. Returns true once that reload has succeeded. */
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

/** Like `useReloadActiveTripsSuccess`, but also returns true when the reload takes too long. */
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
