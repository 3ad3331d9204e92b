import { type Atom, atom } from 'jotai';
import { unwrap } from 'jotai/utils';
import type { Loadable } from '../../core/state/useLoadable';

const LOADING = { state: 'loading' } as const;

/**
 * Loads when it is first read and again with each change of the trigger. Meanwhile, and after a failure, it keeps what it
 * had: whoever comes back to the app finds it as it was left.
 */
export function createReloadingLoadable<Value>(
  trigger: Atom<unknown>,
  load: () => Promise<Value>,
  /** What a failure of the first load stands for; the failure itself when left out. */
  fallback?: Loadable<Value>,
): Atom<Loadable<Value>> {
  // One record a store.
  const memory = atom(() => ({ latest: undefined as Loadable<Value> | undefined }));
  const loaded = atom(async (get): Promise<Loadable<Value>> => {
    get(trigger);
    const known = get(memory);
    try {
      known.latest = { state: 'hasValue', contents: await load() };
      return known.latest;
    } catch (error) {
      return known.latest ?? fallback ?? { state: 'hasError', contents: error };
    }
  });
  return unwrap(loaded, (previous) => previous ?? LOADING);
}
