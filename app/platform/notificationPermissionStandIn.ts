import type { NotificationPermission, PermissionStatus } from './types';

interface Settings {
  get(key: string): string | null;
  set(key: string, value: string): void;
}

const STATUS = 'tavo.notifications';

/** The stored status; "denied" if the traveller hasn't been asked. */
export const readNotificationStatus = (settings: Pick<Settings, 'get'>): PermissionStatus =>
  (settings.get(STATUS) as PermissionStatus | null) ?? 'denied';

/** Imitates a traveller who allows notifications when asked. */
export const createNotificationPermissionStandIn = (settings: Settings): NotificationPermission => ({
  check: async () => readNotificationStatus(settings),
  async request() {
    if (readNotificationStatus(settings) === 'denied') settings.set(STATUS, 'granted');
    return readNotificationStatus(settings);
  },
});
