type Permission = 'denied' | 'blocked' | 'granted';

/** What stays on a phone when the app ends. */
export interface Memory {
  texts: Map<string, string>;
  /** By their addresses. */
  files: Map<string, Buffer<ArrayBuffer>>;
  folders: Set<string>;
  secrets: Map<string, { service: string; username: string; password: string }>;
  /** Whom the phone's host knows as signed in. */
  userId: string | null;
  /** Which phone it is. */
  id: string;
  /** While nobody has unlocked the phone, keychain and storage don't answer. It ends with that. */
  lock: Promise<void> | undefined;
  /** What its owner lets the app do, in the phone's own words. */
  permissions: { position: Permission | 'rough'; notifications: Permission };
  /** Between hills it knows no more than the next mast. */
  isInValley?: boolean;
}
