import { useSetAtom } from 'jotai';
import { useCallback } from 'react';
import { permissions } from '../../platform/permissions';
import type { PermissionStatus } from '../../platform/types';
import { createAtom } from '../state/createAtom';
import { GlobalStateKeys } from '../state/GlobalStateKeys';
import { doNothingAndReturnUndefined } from './doNothingAndReturnUndefined';

export const locationPermissionStatusAtom = createAtom<PermissionStatus>({
  key: GlobalStateKeys.LocationPermissionStatus,
  default: 'denied',
});

export const pushPermissionStatusAtom = createAtom<PermissionStatus>({
  key: GlobalStateKeys.PushPermissionStatus,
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
