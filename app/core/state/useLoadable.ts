/*
 * Turns an atom that may be pending or fail into one that holds a plain `Loadable`. `useLoadable`
 * reads the atom that `toLoadable` derives from the source.
 */
import { type Atom, atom, useAtomValue } from 'jotai';
import { unwrap } from 'jotai/utils';

/** The state of an asynchronous selector, for screens that don't want it to suspend or throw. */
export type Loadable<Value> =
  { state: 'loading' } | { state: 'hasValue'; contents: Value } | { state: 'hasError'; contents: unknown };

const LOADING = { state: 'loading' } as const;
/**
 * Keeps one derived atom per source. A new one at each render would start again from loading.
 */
const loadables = new WeakMap<object, Atom<Loadable<unknown>>>();

export function useLoadable<Value>(source: Atom<Value>): Loadable<Awaited<Value>> {
  return useAtomValue(toLoadable(source));
}

export function toLoadable<Value>(source: Atom<Value>): Atom<Loadable<Awaited<Value>>> {
  const known = loadables.get(source) as Atom<Loadable<Awaited<Value>>> | undefined;
  if (known) return known;
  const settled = atom((get): Loadable<Awaited<Value>> | Promise<Loadable<Awaited<Value>>> => {
    try {
      const value = get(source);
      // A rejection becomes a value too, so `unwrap` has no error to throw.
      return value instanceof Promise ? value.then(hasValue, hasError) : hasValue(value as Awaited<Value>);
    } catch (error) {
      return hasError(error);
    }
  });
  // The previous value is ignored, so a source that becomes pending again shows as loading.
  const loadable = unwrap(settled, () => LOADING);
  loadables.set(source, loadable);
  return loadable;
}

const hasValue = <Value>(contents: Value) => ({ state: 'hasValue', contents }) as const;
const hasError = (contents: unknown) => ({ state: 'hasError', contents }) as const;
