import { createNotificationPermissionStandIn } from './notificationPermissionStandIn';
import type { NotificationPermission } from './types';

/** Set `tavo.notifications` in the local storage to another status to try what the app then does. */
export const notificationPermission: NotificationPermission = createNotificationPermissionStandIn({
  get: (key) => window.localStorage.getItem(key),
  set: (key, value) => window.localStorage.setItem(key, value),
});
