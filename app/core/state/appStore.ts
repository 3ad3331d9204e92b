import { type Atom, createStore } from 'jotai';

/** The app's only store. Code outside of components reads and sets atoms through it. */
export const appStore = createStore();

const { sub } = appStore;
const known = new WeakMap<() => void, Atom<unknown>>();

/**
 * When a hidden screen is shown again, it re-subscribes with the same listeners. The library compares with the values
 * of the first subscription and misses changes since then, so each listener is called once on subscribing.
 */
appStore.sub = (atom, listener) => {
  const stop = sub(atom, listener);
  if (known.get(listener) === atom) listener();
  known.set(listener, atom);
  return stop;
};
