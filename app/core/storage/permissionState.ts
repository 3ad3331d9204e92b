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

/** Gives a function that reads both permissions into their atoms; a failed read leaves its atom as it was. */
export function useUpdatePermissionsState(): () => void {
  const setLocation = useSetAtom(locationPermissionStatusAtom);
  const setPush = useSetAtom(pushPermissionStatusAtom);
  return useCallback(() => {
    permissions.checkLocation().then(setLocation, doNothingAndReturnUndefined);
    permissions.checkNotifications().then(setPush, doNothingAndReturnUndefined);
  }, [setLocation, setPush]);
}

/** Whether the traveller gets notifications; follows the phone's settings and the phone's own question. */
export const useNotificationPermission = (): PermissionStatus => useAtomValue(pushPermissionStatusAtom);

export const isPermitted = (status: PermissionStatus): boolean => status === 'granted';

/** Milliseconds: nobody refuses faster. Android only tells that it won't ask any more when it should. */
const TOO_FAST = 300;

/** The phone's own. A browser has no such page. */
export const openSettings = async () => Linking.openSettings?.().catch(doNothingAndReturnUndefined);

/** Lets the phone ask; whoever waits for the permission hears of the answer. */
export async function requestNotificationPermission(): Promise<PermissionStatus> {
  const answer = await permissions.requestNotifications();
  appStore.set(pushPermissionStatusAtom, answer);
  return answer;
}

/** The same for a traveller who wants them now. Nothing when the phone hasn't asked: only its settings help. */
export async function tryNotificationPermission(): Promise<PermissionStatus | undefined> {
  const askedAt = Date.now();
  const answer = await requestNotificationPermission();
  return answer === 'blocked' && Date.now() - askedAt < TOO_FAST ? undefined : answer;
}

/** Lets the phone ask, or leads to its settings where it won't ask any more. Closes the own question after a no. */
export async function handleGrantNotificationPermission(status: PermissionStatus, onClose: () => void): Promise<void> {
  const answer = status === 'denied' ? await tryNotificationPermission() : undefined;
  if (!answer) await openSettings();
  else if (!isPermitted(answer)) onClose();
}
