type Permission = 'denied' | 'blocked' | 'granted';

/** Data that stays on a phone when the app ends. */
export interface Memory {
  texts: Map<string, string>;
  /** Files by address. */
  files: Map<string, Buffer<ArrayBuffer>>;
  folders: Set<string>;
  secrets: Map<string, { service: string; username: string; password: string }>;
  /** The signed-in user according to the phone's host. */
  userId: string | null;
  id: string;
  /** Resolves when the phone is unlocked. Until then keychain and storage don't answer. */
  lock: Promise<void> | undefined;
  /** Permissions given by the owner, as the phone names them. */
  permissions: { position: Permission | 'rough'; notifications: Permission };
  /** In a valley the phone only knows its nearest mast. */
  isInValley?: boolean;
}
