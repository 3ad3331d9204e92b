import { useCallback, useState } from 'react';
import { useAppBecameActiveEffect } from '../../../core/lifecycle/appState';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { tryNotificationPermission } from '../../../core/storage/permissionState';
import { permissions } from '../../../platform/permissions';
import type { PermissionStatus } from '../../../platform/types';
import {
  checkLocationPermission,
  type LocationAuthorizationStatus,
  useLocationAuthorization,
} from '../../../travel/places/position/locationPermission';
import { menuTexts as text } from '../menuTexts';
import { menuSettingsTexts } from './menuSettingsTexts';

type OpenDialog = 'location' | 'notification' | undefined;

/** Asks for permission while that is possible. Otherwise it points to the phone's settings. */
export function handleLocationPressed(
  request: () => Promise<unknown>,
  status: LocationAuthorizationStatus,
  openDialog: () => void,
): void {
  if (status === 'authorized' || status === 'denied') openDialog();
  else request();
}

export async function handleNotificationPressed(
  status: PermissionStatus,
  setStatus: (status: PermissionStatus) => void,
  openDialog: () => void,
): Promise<void> {
  if (status !== 'denied') return openDialog();
  const answer = await tryNotificationPermission();
  if (!answer || answer === 'denied') openDialog();
  else setStatus(answer);
}

/** The current state of both permissions. Updates after a visit to the phone's settings. */
export function usePermissionRows() {
  const { status: locationStatus, requestLocationPermission } = useLocationAuthorization();
  const [notificationStatus, setNotificationStatus] = useState<PermissionStatus>('unavailable');
  const [dialog, setDialog] = useState<OpenDialog>();
  useAppBecameActiveEffect(
    useCallback(() => {
      const checkPushPermission = () => permissions.checkNotifications().then(setNotificationStatus);
      checkLocationPermission();
      checkPushPermission().catch(doNothingAndReturnUndefined);
    }, []),
  );
  const contents = {
    location: menuSettingsTexts(locationStatus === 'authorized' ? 'disable_location' : 'enable_location'),
    notification: menuSettingsTexts(notificationStatus === 'granted' ? 'disable_push' : 'enable_push'),
  };
  return {
    locationStatus,
    notificationStatus,
    pressLocation: () => handleLocationPressed(requestLocationPermission, locationStatus, () => setDialog('location')),
    pressNotifications: () =>
      handleNotificationPressed(notificationStatus, setNotificationStatus, () => setDialog('notification')).catch(
        doNothingAndReturnUndefined,
      ),
    dialogProps: {
      isVisible: dialog !== undefined,
      header: dialog ? text(`change_${dialog}`) : '',
      content: dialog ? contents[dialog] : '',
      onClose: () => setDialog(undefined),
    },
  };
}
