const entries = new Map<string, string>();

/** Texts that stand-ins keep until the app ends. */
export const sessionStore = {
  get: (key: string): string | null => entries.get(key) ?? null,
  set: (key: string, value: string): void => void entries.set(key, value),
  remove: (key: string): void => void entries.delete(key),
};
