import { useEffect, useSyncExternalStore } from 'react';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { permissions } from '../../../platform/permissions';
import { positionService } from '../../../platform/positionService';

/**
 * "loading" until the first answer of the system; "notDetermined" while it may still ask the traveller; "denied" when it
 * won't, or the traveller has just refused.
 */
export type LocationAuthorizationStatus = 'loading' | 'authorized' | 'notDetermined' | 'denied';

// One status for the whole app.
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

/** For the way back to the app: the phone's settings may have changed the permission. What was just refused stays refused. */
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

/** Follows the app-wide permission; each screen that shows it has it read anew. */
export function useLocationAuthorization() {
  const status = useSyncExternalStore(subscribe, () => latestStatus);
  useEffect(checkLocationPermission, []);
  return { status, requestLocationPermission };
}
