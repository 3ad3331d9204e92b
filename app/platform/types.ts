import type { SQLiteDatabase } from 'expo-sqlite';
import type { ComponentType } from 'react';
import type { StyleProp, TextProps, TextStyle } from 'react-native';

export interface OperatingSystem {
  /** "android", "ios" or, in a browser that poses as neither, "web". */
  readonly name: string;
  /** The API level on Android, the version text on iOS. */
  readonly version: number | string;
  readonly isPad: boolean;
}

/** Where the platform doesn't grow texts itself. */
export type GrowText = (
  style: StyleProp<TextStyle>,
  limits?: Pick<TextProps, 'allowFontScaling' | 'maxFontSizeMultiplier'>,
) => StyleProp<TextStyle>;

/** What a text is given so that it tells in which lines it stands. */
export type WatchLines = (tell: (lines: string[]) => void) => Pick<TextProps, 'onLayout' | 'onTextLayout'>;

/** Secrets of the app, one entry a service. */
export interface Keychain {
  /** The password of the service's entry, or false when it has none. */
  read(service: string): Promise<string | false>;
  write(service: string, username: string, password: string): Promise<void>;
  remove(service: string): Promise<void>;
}

/** What the native host hands to the root component. */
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
  /** Times carry their offset. */
  addCalendarEvent(
    title: string,
    location: string,
    startTime: string,
    endTime: string,
    description: string,
  ): Promise<unknown>;
}

/** A question with two answers. */
export interface SystemAlert {
  title: string;
  message: string;
  yes: string;
  no: string;
  onYes: () => void;
  onNo?: (() => void) | undefined;
}

/** Hands payments to the Vipps app. */
export interface VippsBridge {
  /** Opens Vipps with the payment's address; rejects when it can't. */
  initiatePayment(url: string): Promise<void>;
  /** Gets the link with which Vipps sends the traveller back. */
  followCallbacks(listener: (link: string) => void): () => void;
}

/** What may be kept and sent about the traveller, by the names of the analytics service. */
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
  /** Only on iOS. */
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

/** A page of the identity provider that was opened: what it takes to trade its answer for tokens. */
export interface SignInPage {
  config: OAuth2Config;
  /** Comes back in the answer. */
  state: string;
  codeVerifier: string;
}

export interface Tokens {
  accessToken: string;
  /** ISO 8601; absent when the provider tells no expiry. */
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
  /** A blocking method. */
  getString(key: string): string;
}

/** What the phone's module does. No answer of the backend crosses over from it, so that the app sends its requests itself. */
export interface BotCheck {
  setSdkKey(key: string): void;
  getCookie(): Promise<string>;
  /**
   * Gets what a request was refused with. Where that asks for a proof that no robot is at work, has the traveller give it.
   * Tells whether the request can be sent again.
   */
  answerChallenge(url: string, headers: Record<string, string>, body: string): Promise<boolean>;
}

export interface BotProtection extends Pick<BotCheck, 'setSdkKey' | 'getCookie'> {
  fetch(url: string, init: RequestInit & { datadome: boolean }): Promise<Response>;
}

/** The marketing service with its inbox and its geofences. */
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
  /** As the service sends them. */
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

/** What the phone's module does. */
export interface UpdateService {
  /** The script update that is running, or null when it is the one that came with the app. */
  getRunningUpdate(): Promise<{ description?: string } | null>;
  /** Fetches the newest script update, asks first where there is a dialog for it, and installs it. Settles when that is done. */
  sync(options: UpdateOptions | { updateDialog: { title: string }; installMode: 'IMMEDIATE' }): Promise<unknown>;
}

export interface Updates extends UpdateService {
  /** Places a root component under the update service. */
  wrap<Props extends object>(component: ComponentType<Props>, options: UpdateOptions): ComponentType<Props>;
}

/** A status as the phone's permission interface reports it. */
export type PermissionStatus = 'unavailable' | 'denied' | 'blocked' | 'granted' | 'limited';

export interface NotificationPermission {
  check(): Promise<PermissionStatus>;
  /** Lets the phone ask, where it still can. */
  request(): Promise<PermissionStatus>;
}

interface DownloadOptions {
  headers: Record<string, string>;
  /** The share that has come, from 0 to 1; nothing when the file's length isn't told. */
  onProgress: (share: number | undefined) => void;
  signal: AbortSignal;
  /** What stands at the beginning of every file of the wanted kind. Rejects a page that is sent instead, and keeps the old file. */
  mark?: string;
}

/** What stays on the phone to be read without a network, in a folder for each user. */
export interface UserFiles {
  /**
   * The file is there as a whole, or not at all. Resolves to its name, which now ends by its kind if the phone can tell that:
   * without, an iPhone plays no sound.
   */
  download(url: string, userId: string, name: string, options: DownloadOptions): Promise<string>;
  /** An address for a reader or player; nothing when the file has gone. Release it after use. */
  open(userId: string, name: string): Promise<string | undefined>;
  release(address: string): void;
  remove(userId: string, name: string): Promise<void>;
  /** Removes the files of everybody else; with null, of all. */
  removeAllBut(userId: string | null): Promise<void>;
}

/** A SQL database that is kept on the phone. */
export type Database = Pick<SQLiteDatabase, 'closeAsync' | 'execAsync' | 'getAllAsync' | 'runAsync'>;

/** Lets the traveller send a text with another app; where nothing can, the text is copied. Rejects when that fails too. */
export type ShareText = (text: string) => Promise<'shared' | 'copied'>;

/** A photo that stays where it is until it is uploaded. */
export interface Photo {
  /** The address of the file on this phone. */
  uri: string;
  fileName: string;
  /** The MIME type. */
  type: string;
}

export interface PhotoLibrary {
  /** Nothing when the traveller picks none; rejects when the picker fails. */
  pick(): Promise<Photo[]>;
}

/** Sends a file as the part "file" of a form. Any answer resolves; rejects when there is none, or when it is broken off. */
export type UploadFile = (url: string, file: Photo, signal?: AbortSignal) => Promise<{ status: number; body: string }>;
