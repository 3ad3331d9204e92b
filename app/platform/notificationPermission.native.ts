import { NativeModules, TurboModuleRegistry } from 'react-native';
import { buildSettings } from './buildSettings';
import { createNotificationPermissionStandIn } from './notificationPermissionStandIn';
import { sessionStore } from './sessionStore';
import type { NotificationPermission } from './types';

/** The package throws on import if the host lacks its native module. */
const loadPackage = (): typeof import('react-native-permissions') => require('react-native-permissions');

function createPermission(): NotificationPermission {
  const { checkNotifications, requestNotifications } = loadPackage();
  return {
    check: async () => (await checkNotifications()).status,
    request: async () => (await requestNotifications(['alert', 'badge', 'sound'])).status,
  };
}

const absent: NotificationPermission = { check: async () => 'unavailable', request: async () => 'unavailable' };

const createSubstitute = () =>
  buildSettings.ENV === 'production' ? absent : createNotificationPermissionStandIn(sessionStore);

const isInHost = Boolean(NativeModules.RNPermissions ?? TurboModuleRegistry.get('RNPermissions'));

export const notificationPermission: NotificationPermission = isInHost ? createPermission() : createSubstitute();
