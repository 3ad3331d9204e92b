import type { Host } from '../../app/platform/types.ts';
import type { Memory } from './memory.ts';

/** Imitates the native modules of the phone's host. */
export function createHostModules(memory: Memory): Host {
  return {
    BrenkNativeBridge: {
      getSharedHeaders: async () => ({
        appVersion: '1.0.0',
        terminalinstallationid: memory.id,
        'X-user-id': memory.userId,
        'Accept-Language': 'no',
      }),
      getNativeAppVersion: async () => '1.0.0',
      getScreenBrightness: async () => 0.5,
      setScreenBrightness() {},
      blockScreenshots: async () => {},
      unblockScreenshots: async () => {},
      hasPushPermissionForApp: async () => false,
      reloadWidgets: async () => {},
      async saveBasicUserInfoInNative(_username, _password, _coldToken, userId) {
        memory.userId = userId;
      },
      saveLoginInfoInShared: async () => {},
      saveUserSelectedLanguage: async () => {},
      setReactNativeHasLoaded: async () => {},
    },
    UserAuthentication: {
      isLoggedIn: async () => memory.userId !== null,
      getUserIdFromNative: async () => memory.userId,
      async clearLoginContext() {
        memory.userId = null;
      },
    },
    ConsentsUtil: { setConsent: async () => {} },
    PushBridge: { getPushToken: async () => null },
    CalendarManager: { addCalendarEvent: async () => {} },
  };
}
