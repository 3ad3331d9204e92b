import { createNotificationPermissionStandIn } from './notificationPermissionStandIn';
import type { NotificationPermission } from './types';

/** Set the local storage key `tavo.notifications` to try another permission status. */
export const notificationPermission: NotificationPermission = createNotificationPermissionStandIn({
  get: (key) => window.localStorage.getItem(key),
  set: (key, value) => window.localStorage.setItem(key, value),
});
