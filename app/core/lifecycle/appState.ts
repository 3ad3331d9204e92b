import { useEffect, useRef, useSyncExternalStore } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

function subscribe(listener: (state: AppStateStatus) => void): () => void {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}

/** The app's state; "unknown" until the phone has reported one. */
export const getAppState = () => (AppState.currentState ?? 'unknown') as AppStateStatus;

/** Calls back whenever the traveller returns to the app. Returns a function that unsubscribes. */
export const onReturnToApp = (callback: () => void): (() => void) =>
  subscribe((state) => state === 'active' && callback());

export function useAppState(): AppStateStatus {
  return useSyncExternalStore(subscribe, getAppState);
}

type HasArrived = (current: AppStateStatus, previous: AppStateStatus | undefined) => boolean;

const hasBecomeActive: HasArrived = (current, previous) => current === 'active' && previous !== 'active';
const hasEnteredBackground: HasArrived = (current, previous) => current === 'background' && previous === 'active';

/** Runs the callback whenever the app comes to the foreground, including the first render if it is already there. */
export const useAppBecameActiveEffect = (callback: () => void): void => useArrival(callback, hasBecomeActive);

/** Runs the callback when the app goes straight from the foreground to the background. */
export const useAppEnteredBackgroundEffect = (callback: () => void): void => useArrival(callback, hasEnteredBackground);

function useArrival(callback: () => void, hasArrived: HasArrived): void {
  const current = useAppState();
  const last = useRef<AppStateStatus>(undefined);
  useEffect(() => {
    const previous = last.current;
    last.current = current;
    return hasArrived(current, previous) ? callback() : undefined;
  }, [current, callback, hasArrived]);
}
