import type { NotificationPermission, PermissionStatus } from './types';

interface Settings {
  get(key: string): string | null;
  set(key: string, value: string): void;
}

const STATUS = 'tavo.notifications';

/** What a phone would say; nobody has been asked as long as nothing is kept. */
export const readNotificationStatus = (settings: Pick<Settings, 'get'>): PermissionStatus =>
  (settings.get(STATUS) as PermissionStatus | null) ?? 'denied';

/** Plays a traveller who allows notifications as soon as the phone asks. */
export const createNotificationPermissionStandIn = (settings: Settings): NotificationPermission => ({
  check: async () => readNotificationStatus(settings),
  async request() {
    if (readNotificationStatus(settings) === 'denied') settings.set(STATUS, 'granted');
    return readNotificationStatus(settings);
  },
});
