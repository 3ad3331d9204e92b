import { useCallback } from 'react';
import { type Key, unstable_serialize, useSWRConfig } from 'swr';

/**
 * Returns a function that removes the cached failure of one key, or of all. Suspending reads throw a cached failure
 * again without a new request: call this before opening such a screen and before each retry.
 */
export function useForgetFailure(): (key?: Key) => void {
  const { cache } = useSWRConfig();
  return useCallback(
    (key) => {
      for (const name of key === undefined ? [...cache.keys()] : [unstable_serialize(key)]) {
        const entry = cache.get(name);
        if (entry?.error !== undefined && entry.data === undefined) cache.delete(name);
      }
    },
    [cache],
  );
}
