import type { SQLiteDatabase } from 'expo-sqlite';
import type { ComponentType } from 'react';
import type { StyleProp, TextProps, TextStyle } from 'react-native';

export interface OperatingSystem {
  /** "android" or "ios"; "web" in a browser that doesn't imitate a phone. */
  readonly name: string;
  /** The API level on Android, the version text on iOS. */
  readonly version: number | string;
  readonly isPad: boolean;
}

/** Scales a text's style on platforms that don't enlarge texts themselves. */
export type GrowText = (
  style: StyleProp<TextStyle>,
  limits?: Pick<TextProps, 'allowFontScaling' | 'maxFontSizeMultiplier'>,
) => StyleProp<TextStyle>;

/** Props for a text that report how it was broken into lines. */
export type ObserveTextLines = (tell: (lines: string[]) => void) => Pick<TextProps, 'onLayout' | 'onTextLayout'>;

/** Storage for secrets, with one entry per service. */
export interface Keychain {
  /** Returns the password of the service's entry, or false if there is none. */
  read(service: string): Promise<string | false>;
  write(service: string, username: string, password: string): Promise<void>;
  remove(service: string): Promise<void>;
}

/** Props that the native host passes to the root component. */
export interface HostProps {
  language: string;
  isNotchPhone: boolean;
  initialUrl?: string;
  uriPrefix: string;
}

export interface BrenkNativeBridge {
  getSharedHeaders(): Promise<Record<string, string | null | undefined>>;
  getNativeAppVersion(): Promise<string>;
  getScreenBrightness(): Promise<number>;
  setScreenBrightness(value: number): void;
  blockScreenshots(): Promise<void>;
  unblockScreenshots(): Promise<void>;
  hasPushPermissionForApp(): Promise<boolean>;
  reloadWidgets(): Promise<void>;
  saveBasicUserInfoInNative(username: string, password: string, coldToken: string, userId: string): Promise<void>;
  saveLoginInfoInShared(loginInfo: object): Promise<void>;
  saveUserSelectedLanguage(language: string): Promise<void>;
  setReactNativeHasLoaded(): Promise<void>;
}

export interface HostSignIn {
  isLoggedIn(): Promise<boolean>;
  getUserIdFromNative(): Promise<string | null | undefined>;
  clearLoginContext(): Promise<void>;
}

export interface PushBridge {
  getPushToken(): Promise<string | null>;
}

export interface HostCalendar {
  /** Times must include their UTC offset. */
  addCalendarEvent(
    title: string,
    location: string,
    startTime: string,
    endTime: string,
    description: string,
  ): Promise<unknown>;
}

export interface SystemAlert {
  title: string;
  message: string;
  yes: string;
  no: string;
  onYes: () => void;
  onNo?: (() => void) | undefined;
}

/** Passes payments to the Vipps app. */
export interface VippsBridge {
  /** Opens Vipps with the payment's address. Rejects if that fails. */
  initiatePayment(url: string): Promise<void>;
  /** Calls the listener with the link by which Vipps returns the traveller. */
  followCallbacks(listener: (link: string) => void): () => void;
}

/** The traveller's consents, named as in the analytics service. */
export interface ConsentRecord {
  analytics_storage: boolean;
  ad_storage: boolean;
  ad_user_data: boolean;
  ad_personalization: boolean;
}

export interface ConsentsUtil {
  setConsent(record: ConsentRecord): Promise<unknown>;
}

export interface Host {
  BrenkNativeBridge: BrenkNativeBridge;
  ConsentsUtil: ConsentsUtil;
  UserAuthentication: HostSignIn;
  PushBridge: PushBridge;
  CalendarManager: HostCalendar;
  /** Only exists on iOS. */
  PassKitHelper?: { suppressApplePay(): void };
}

export interface OAuth2Config {
  authorizationEndpoint: string;
  tokenEndpoint: string;
  clientId: string;
  redirectUrl: string;
  scopes: string[];
  additionalParameters: Record<string, string>;
}

/** An opened page of the identity provider, with the data needed to exchange its answer for tokens. */
export interface SignInPage {
  config: OAuth2Config;
  /** Returned unchanged in the answer. */
  state: string;
  codeVerifier: string;
}

export interface Tokens {
  accessToken: string;
  /** ISO 8601; missing if the provider gives no expiry. */
  accessTokenExpirationDate?: string;
  refreshToken?: string;
  idToken?: string;
}

export interface Analytics {
  logEvent(name: string, parameters?: Record<string, unknown>): Promise<void>;
  logScreenView(view: { screen_name: string; screen_class: string }): Promise<void>;
  setUserProperty(name: string, value: string | null): Promise<void>;
}

export interface RemoteConfig {
  setDefaults(values: Record<string, string>): Promise<void>;
  fetchAndActivate(): Promise<boolean>;
  setMinimumFetchInterval(milliseconds: number): Promise<void>;
  /** Synchronous. */
  getString(key: string): string;
}

/** The native module. It can't pass on the backend's answers, so the app sends its requests itself. */
export interface BotCheck {
  setSdkKey(key: string): void;
  getCookie(): Promise<string>;
  /**
   * Pass the refused request's answer. If it asks for proof that the user is human, the traveller is asked for it.
   * Resolves to whether the request can be sent again.
   */
  answerChallenge(url: string, headers: Record<string, string>, body: string): Promise<boolean>;
}

export interface BotProtection extends Pick<BotCheck, 'setSdkKey' | 'getCookie'> {
  fetch(url: string, init: RequestInit & { datadome: boolean }): Promise<Response>;
}

/** The marketing service, with its inbox and geofences. */
export interface Marketing {
  initialize(appId: string): void;
  initializeInbox(appId: string): void;
  enableAdIdTracking(): void;
  setAppStatus(status: 'INSTALL' | 'UPDATE'): void;
  setUserAttribute(name: string, value: string): void;
  setUniqueId(userId: string): void;
  trackEvent(name: string, properties: Record<string, unknown>): void;
  /** Only on iOS. */
  registerForPush(): void;
  startGeofenceMonitoring(appId: string): void;
  /** Returns the messages unchanged. */
  fetchAllMessages(): Promise<unknown>;
  logout(): void;
}

export interface UpdateOptions {
  checkFrequency: 'ON_APP_RESUME';
  installMode: 'ON_NEXT_RESUME';
  mandatoryInstallMode: 'IMMEDIATE';
  /** Seconds. */
  minimumBackgroundDuration: number;
  rollbackRetryOptions: { delayInHours: number; maxRetryAttempts: number };
}

/** The native module. */
export interface UpdateService {
  /** The running script update; null if it is the one installed with the app. */
  getRunningUpdate(): Promise<{ description?: string } | null>;
  /**
   * Fetches and installs the newest script update, after asking the traveller if `updateDialog` is given. Settles when
   * that is done.
   */
  sync(options: UpdateOptions | { updateDialog: { title: string }; installMode: 'IMMEDIATE' }): Promise<unknown>;
}

export interface Updates extends UpdateService {
  /** Wraps the root component so that it follows the update service. */
  wrap<Props extends object>(component: ComponentType<Props>, options: UpdateOptions): ComponentType<Props>;
}

/** A permission status as the phone reports it. */
export type PermissionStatus = 'unavailable' | 'denied' | 'blocked' | 'granted' | 'limited';

export interface NotificationPermission {
  check(): Promise<PermissionStatus>;
  /** Shows the phone's dialog if it may still ask. */
  request(): Promise<PermissionStatus>;
}

interface DownloadOptions {
  headers: Record<string, string>;
  /** The received fraction, from 0 to 1; undefined if the file's length is unknown. */
  onProgress: (share: number | undefined) => void;
  signal: AbortSignal;
  /**
   * A text near the beginning of every valid file. Anything else, such as an error page, is rejected and the old file
   * is kept.
   */
  mark?: string;
}

/** Files stored for use without a network, in one folder per user. */
export interface UserFiles {
  /**
   * Stores a file completely or not at all. Resolves to its name, with an extension added if the phone knows the file's
   * type: iPhones need one to play sound.
   */
  download(url: string, userId: string, name: string, options: DownloadOptions): Promise<string>;
  /** An address for a reader or player; undefined if the file is gone. Release it after use. */
  open(userId: string, name: string): Promise<string | undefined>;
  release(address: string): void;
  remove(userId: string, name: string): Promise<void>;
  /** Removes the files of all other users; with null, of all users. */
  removeAllBut(userId: string | null): Promise<void>;
}

/** A SQL database that is kept on the phone. */
export type Database = Pick<SQLiteDatabase, 'closeAsync' | 'execAsync' | 'getAllAsync' | 'runAsync'>;

/** Offers to send a text with another app. If there is none the text is copied; rejects if that fails too. */
export type ShareText = (text: string) => Promise<'shared' | 'copied'>;

/** A photo that isn't copied until it is uploaded. */
export interface Photo {
  /** The address of the file on this phone. */
  uri: string;
  fileName: string;
  /** The MIME type. */
  type: string;
}

export interface PhotoLibrary {
  /** Resolves to an empty list if the traveller picks none. Rejects if the picker fails. */
  pick(): Promise<Photo[]>;
}

/** Uploads a file as the form field "file". Resolves with any answer; rejects without one or when aborted. */
export type UploadFile = (url: string, file: Photo, signal?: AbortSignal) => Promise<{ status: number; body: string }>;
