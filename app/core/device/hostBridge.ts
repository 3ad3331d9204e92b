import { host } from '../../platform/host';
import { unlessHanging } from '../../platform/unlessHanging';
import { isAndroid, isIos } from './device';

const bridge = host.BrenkNativeBridge;

export const { UserAuthentication } = host;

/** Async, so that a missing host method rejects instead of throwing, and every call returns a promise. */
export const CalendarManager: typeof host.CalendarManager = {
  addCalendarEvent: async (...event) => host.CalendarManager.addCalendarEvent(...event),
};

const answerInTime = <Value>(answer: Promise<Value>) => unlessHanging(answer, 'The host does not answer');

export const getSharedHeaders = () => answerInTime(bridge.getSharedHeaders());
export const getNativeAppVersion = () => bridge.getNativeAppVersion();
export const getScreenBrightness = () => bridge.getScreenBrightness();
/** `value` is between 0 and 1. */
export const setScreenBrightness = (value: number) => bridge.setScreenBrightness(value);
export const blockScreenshotsOnAndroid = async () => (isAndroid() ? bridge.blockScreenshots() : null);
export const unblockScreenshotsOnAndroid = async () => (isAndroid() ? bridge.unblockScreenshots() : null);
export const hasPushPermissionForApp = () => bridge.hasPushPermissionForApp();
export const reloadWidgets = async () => (isIos() ? bridge.reloadWidgets() : null);
export const saveBasicUserInfoInNative = (username: string, password: string, coldToken: string, userId: string) =>
  answerInTime(bridge.saveBasicUserInfoInNative(username, password, coldToken, userId));
export const saveLoginInfoInShared = async (loginInfo: object) =>
  isIos() ? answerInTime(bridge.saveLoginInfoInShared(loginInfo)) : null;
export const saveUserSelectedLanguage = (language: string) => bridge.saveUserSelectedLanguage(language);
export const setReactNativeHasLoaded = async () => bridge.setReactNativeHasLoaded();
export const clearLoginContext = () => answerInTime(UserAuthentication.clearLoginContext());
export const getUserIdFromNative = () => UserAuthentication.getUserIdFromNative();
export const getPushTokenFromNative = () => host.PushBridge.getPushToken();
export const suppressApplePay = async () => host.PassKitHelper?.suppressApplePay();
