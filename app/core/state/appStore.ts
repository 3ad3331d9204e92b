import { type Atom, createStore } from 'jotai';

/** The one store of the running app; code outside screens reads and sets atoms through it. */
export const appStore = createStore();

const { sub } = appStore;
const known = new WeakMap<() => void, Atom<unknown>>();

/**
 * A screen that was hidden for a while follows its atoms again with the same listeners. The library then compares them with what they
 * were at the very first, and misses what has changed since: each is told once, and looks for itself.
 */
appStore.sub = (atom, listener) => {
  const stop = sub(atom, listener);
  if (known.get(listener) === atom) listener();
  known.set(listener, atom);
  return stop;
};
