import { keepConsents } from './consentsStandIn';
import { readNotificationStatus } from './notificationPermissionStandIn';
import { randomUuid } from './randomUuid';
import { sessionStore } from './sessionStore';
import type { Host } from './types';

const USER_ID = 'host.userId';
const INSTALLATION_ID = 'host.installationId';
/** Storage key for calendar entries, each with title, place, start, end and notes. */
const CALENDAR = 'host.calendar';
export const SAVED_LANGUAGE = 'host.language';

interface Settings {
  get(key: string): string | null;
  set(key: string, value: string): void;
}

/** Imitates the phone's host: stores what the host would store and answers from it. */
export function createHostStandIn(settings: Settings): Host {
  let brightness = 0.5;
  const installationId = () => {
    const id = settings.get(INSTALLATION_ID) ?? randomUuid();
    settings.set(INSTALLATION_ID, id);
    return id;
  };
  const isPushAllowed = () => readNotificationStatus(settings) === 'granted';
  return {
    BrenkNativeBridge: {
      getSharedHeaders: async () => ({
        appVersion: '1.0.0',
        terminalinstallationid: installationId(),
        'X-user-id': sessionStore.get(USER_ID),
        // Until the traveller has chosen a language in the app, the platform sends its own.
        'Accept-Language': settings.get(SAVED_LANGUAGE),
      }),
      getNativeAppVersion: async () => '1.0.0',
      getScreenBrightness: async () => brightness,
      setScreenBrightness: (value) => {
        brightness = value;
      },
      blockScreenshots: async () => {},
      unblockScreenshots: async () => {},
      hasPushPermissionForApp: async () => isPushAllowed(),
      reloadWidgets: async () => {},
      saveBasicUserInfoInNative: async (_username, _password, _coldToken, userId) => sessionStore.set(USER_ID, userId),
      saveLoginInfoInShared: async () => {},
      saveUserSelectedLanguage: async (language) => settings.set(SAVED_LANGUAGE, language),
      setReactNativeHasLoaded: async () => {},
    },
    ConsentsUtil: { setConsent: async (record) => keepConsents(record) },
    UserAuthentication: {
      isLoggedIn: async () => sessionStore.get(USER_ID) !== null,
      getUserIdFromNative: async () => sessionStore.get(USER_ID),
      clearLoginContext: async () => sessionStore.remove(USER_ID),
    },
    PushBridge: { getPushToken: async () => (isPushAllowed() ? `push-${installationId()}` : null) },
    CalendarManager: {
      addCalendarEvent: async (...event) => {
        const events = JSON.parse(settings.get(CALENDAR) ?? '[]');
        settings.set(CALENDAR, JSON.stringify([...events, event]));
      },
    },
  };
}
