import { useCallback } from 'react';
import { type Key, unstable_serialize, useSWRConfig } from 'swr';

/**
 * Gives a function that removes the stored failure of a key, or of all. A read that waits for its data throws a stored failure again
 * at every visit, without asking anew: call this before such a screen opens and before each new try.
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
