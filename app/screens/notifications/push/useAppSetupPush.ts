import { useCallback, useEffect } from 'react';
import { useAppBecameActiveEffect } from '../../../core/lifecycle/appState';
import { getUserStateFromAsyncStorage } from '../../../core/session/storedUser';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { isPermitted, useNotificationPermission } from '../../../core/storage/permissionState';
import { updatePushToken } from './updatePushToken';

/** Keeps this phone registered for its traveller's push messages. */
export function useAppSetupPush(): void {
  useEffect(() => {
    getUserStateFromAsyncStorage().then((user) => (user?.userId ? updatePushToken(user.userId) : undefined));
  }, []);

  const isAllowed = isPermitted(useNotificationPermission());
  const register = useCallback(() => {
    const userId = appStore.get(userIdAtom);
    if (isAllowed && userId) updatePushToken(userId);
  }, [isAllowed]);
  useEffect(register, [register]);
  useAppBecameActiveEffect(register);
}
