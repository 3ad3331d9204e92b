import { useEffect } from 'react';
import { getUserStateFromAsyncStorage } from '../../../core/session/storedUser';
import { getUserId } from '../../../core/session/userId';
import { isPermitted, useNotificationPermission } from '../../../core/storage/permissionState';
import { followPushes } from '../../../platform/followPushes';
import { followPushAction } from './followPushAction';
import { updatePushToken } from './updatePushToken';

/** For the whole run: this phone gets its traveller's messages, and a tap on one leads to its place. */
export function useAppSetupPush(): void {
  useEffect(() => {
    getUserStateFromAsyncStorage().then((user) => (user?.userId ? updatePushToken(user.userId) : undefined));
    return followPushes((action) => void followPushAction(action));
  }, []);

  const isAllowed = isPermitted(useNotificationPermission());
  useEffect(() => {
    const userId = getUserId();
    if (isAllowed && userId) updatePushToken(userId);
  }, [isAllowed]);
}
