import { getForegroundPermissionsAsync } from 'expo-location';
import { notificationPermission } from './notificationPermission';
import type { PermissionStatus } from './types';

export const permissions = {
  /** Fine location on Android, location while the app is in use on iOS. */
  async checkLocation(): Promise<PermissionStatus> {
    const { status, canAskAgain, android } = await getForegroundPermissionsAsync();
    if (status === 'granted') return android?.accuracy === 'coarse' ? 'denied' : 'granted';
    return status === 'denied' && !canAskAgain ? 'blocked' : 'denied';
  },
  checkNotifications: (): Promise<PermissionStatus> => notificationPermission.check(),
  requestNotifications: (): Promise<PermissionStatus> => notificationPermission.request(),
};
