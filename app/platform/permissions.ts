import { getForegroundPermissionsAsync } from 'expo-location';
import { notificationPermission } from './notificationPermission';
import type { PermissionStatus } from './types';

export const permissions = {
  /** Permission for the exact position while the app is in use. An approximate position may lie in another zone. */
  async checkLocation(): Promise<PermissionStatus> {
    const { status, canAskAgain, android, ios } = await getForegroundPermissionsAsync();
    if (status !== 'granted') return status === 'denied' && !canAskAgain ? 'blocked' : 'denied';
    if (ios?.accuracy === 'reduced') return 'blocked'; // an iPhone asks only once
    return android?.accuracy === 'coarse' ? 'denied' : 'granted';
  },
  checkNotifications: (): Promise<PermissionStatus> => notificationPermission.check(),
  requestNotifications: (): Promise<PermissionStatus> => notificationPermission.request(),
};
