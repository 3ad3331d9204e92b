import { useEffect, useSyncExternalStore } from 'react';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { permissions } from '../../../platform/permissions';
import { positionService } from '../../../platform/positionService';

/**
 * "loading": not read yet. "notDetermined": the system can still ask the traveller. "denied": it can't, or the
 * traveller has just refused.
 */
export type LocationAuthorizationStatus = 'loading' | 'authorized' | 'notDetermined' | 'denied';

// Shared by the whole app.
let latestStatus: LocationAuthorizationStatus = 'loading';
const listeners = new Set<() => void>();

function publish(status: LocationAuthorizationStatus): void {
  latestStatus = status;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Reads the permission anew; a failed read leaves the last known status. */
export function checkLocationPermission(): void {
  permissions.checkLocation().then((permission) => {
    if (permission === 'granted') publish('authorized');
    else publish(permission === 'denied' ? 'notDetermined' : 'denied');
  }, doNothingAndReturnUndefined);
}

/**
 * Call this when the app comes to the foreground: the permission may have changed in the settings. A fresh refusal
 * stays "denied".
 */
export async function noticeLocationPermission(): Promise<void> {
  const isGranted = (await permissions.checkLocation()) === 'granted';
  if (isGranted !== (latestStatus === 'authorized')) checkLocationPermission();
}

export async function requestLocationPermission(): Promise<'authorized' | 'denied'> {
  const answer = await positionService.requestPermission().catch(doNothingAndReturnUndefined);
  const status = answer === 'granted' ? 'authorized' : 'denied';
  publish(status);
  return status;
}

/** The permission, shared by the whole app. Mounting this hook reads it again. */
export function useLocationAuthorization() {
  const status = useSyncExternalStore(subscribe, () => latestStatus);
  useEffect(checkLocationPermission, []);
  return { status, requestLocationPermission };
}
