/**
 * Keeps entries in memory and calls back before the method returns, with null for the errors.
 */
type Answer = (errors: null, entries?: [key: string, value: string | null][]) => void;

/**
 * Belongs to the module, so entries outlast a single test unless it clears them.
 */
const entries = new Map<string, string>();

/** Mocks the native part of the key-value store. */
export const nativeKeyValueStore = {
  // A missing key gives null, but an empty text is kept.
  multiGet(keys: string[], answer: Answer) {
    answer(
      null,
      keys.map((key) => [key, entries.get(key) ?? null]),
    );
  },
  multiSet(pairs: [key: string, value: string][], answer: Answer) {
    for (const [key, value] of pairs) entries.set(key, value);
    answer(null);
  },
  multiRemove(keys: string[], answer: Answer) {
    for (const key of keys) entries.delete(key);
    answer(null);
  },
  clear(answer: Answer) {
    entries.clear();
    answer(null);
  },
};
