import { useAtomValue, useSetAtom } from 'jotai';
import { useCallback } from 'react';
import { Linking } from 'react-native';
import { permissions } from '../../platform/permissions';
import type { PermissionStatus } from '../../platform/types';
import { appStore } from '../state/appStore';
import { createAtom } from '../state/createAtom';
import { GlobalStateKeys } from '../state/GlobalStateKeys';
import { doNothingAndReturnUndefined } from './doNothingAndReturnUndefined';

export const locationPermissionStatusAtom = createAtom<PermissionStatus>({
  key: GlobalStateKeys.LocationPermissionStatus,
  owner: 'phone',
  default: 'denied',
});

export const pushPermissionStatusAtom = createAtom<PermissionStatus>({
  key: GlobalStateKeys.PushPermissionStatus,
  owner: 'phone',
  default: 'denied',
});

/** Returns a function that reads both permissions into their atoms. If reading fails, the atom stays as it was. */
export function useUpdatePermissionsState(): () => void {
  const setLocation = useSetAtom(locationPermissionStatusAtom);
  const setPush = useSetAtom(pushPermissionStatusAtom);
  return useCallback(() => {
    permissions.checkLocation().then(setLocation, doNothingAndReturnUndefined);
    permissions.checkNotifications().then(setPush, doNothingAndReturnUndefined);
  }, [setLocation, setPush]);
}

/** The notification permission, updated by the phone's settings and dialog. */
export const useNotificationPermission = (): PermissionStatus => useAtomValue(pushPermissionStatusAtom);

export const isPermitted = (status: PermissionStatus): boolean => status === 'granted';

/**
 * Nobody answers the dialog within these milliseconds. Android only reports that it won't ask when asked to, so a
 * faster refusal means that no dialog appeared.
 */
const TOO_FAST = 300;

/** Opens the phone's settings for the app. Does nothing in a browser. */
export const openSettings = async () => Linking.openSettings?.().catch(doNothingAndReturnUndefined);

/** Shows the phone's dialog and updates the permission atom. */
export async function requestNotificationPermission(): Promise<PermissionStatus> {
  const answer = await permissions.requestNotifications();
  appStore.set(pushPermissionStatusAtom, answer);
  return answer;
}

/** Like `requestNotificationPermission`, but undefined if no dialog appeared: then only the phone's settings help. */
export async function tryNotificationPermission(): Promise<PermissionStatus | undefined> {
  const askedAt = Date.now();
  const answer = await requestNotificationPermission();
  return answer === 'blocked' && Date.now() - askedAt < TOO_FAST ? undefined : answer;
}

/** Shows the phone's dialog, or opens its settings if it won't ask any more. Calls `onClose` after a refusal. */
export async function handleGrantNotificationPermission(status: PermissionStatus, onClose: () => void): Promise<void> {
  const answer = status === 'denied' ? await tryNotificationPermission() : undefined;
  if (!answer) await openSettings();
  else if (!isPermitted(answer)) onClose();
}
