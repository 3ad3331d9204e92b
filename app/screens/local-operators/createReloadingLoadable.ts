import { type Atom, atom } from 'jotai';
import { unwrap } from 'jotai/utils';
import type { Loadable } from '../../core/state/useLoadable';

const LOADING = { state: 'loading' } as const;

/**
 * Loads on first use and whenever the trigger changes. Keeps the old value meanwhile and after a failure, so that
 * travellers who return to the app find it unchanged.
 */
export function createReloadingLoadable<Value>(
  trigger: Atom<unknown>,
  load: () => Promise<Value>,
  /** Used if the first load fails. Defaults to the error. */
  fallback?: Loadable<Value>,
): Atom<Loadable<Value>> {
  // One record per store.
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
