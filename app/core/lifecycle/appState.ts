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

/** Runs the callback whenever the app comes to the foreground, including the first render if it is already there. */
export function useAppBecameActiveEffect(callback: () => void): void {
  useArrival(callback, (current, previous) => current === 'active' && previous !== 'active');
}

/** Runs the callback when the app goes straight from the foreground to the background. */
export function useAppEnteredBackgroundEffect(callback: () => void): void {
  useArrival(callback, (current, previous) => current === 'background' && previous === 'active');
}

function useArrival(
  callback: () => void,
  hasArrived: (current: AppStateStatus, previous: AppStateStatus | undefined) => boolean,
): void {
  const current = useAppState();
  const previous = useRef<AppStateStatus>(undefined);
  const arrived = hasArrived(current, previous.current);
  useEffect(() => {
    previous.current = current;
  });
  useEffect(() => (arrived ? callback() : undefined), [arrived, callback]);
}
