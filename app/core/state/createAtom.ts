import { atom, type WritableAtom } from 'jotai';
import { RESET } from 'jotai/utils';
import type { TravellersKeys } from '../storage/travellersKeys';
import { forgetWithTraveller, onTravellerReturn } from './forgetWithTraveller';

type Change<Value> = Value | ((current: Value) => Value) | typeof RESET;

/** App-wide state: set it with a value, with a function from the current value, or with RESET. */
export type StateAtom<Value> = WritableAtom<Value, [Change<Value>], void>;

/** Stores an atom's value for the next start of the app. */
export interface Persistence<Value> {
  /**
   * Resolves to the stored value, or undefined if there is none. Rejects only if the storage can't be read; then it is
   * retried.
   */
  load(): Promise<{ value: Value } | undefined>;
  save(value: Value, isReset: boolean): void;
}

type AtomOptions<Value> = {
  /** A member of `GlobalStateKeys`, unique to this atom. */
  key: string;
  default: Value;
} & (
  | { owner: 'phone'; persistence?: Persistence<Value> }
  // Reset when the traveller signs out. Resetting may leave the stored value, so its key must be in `TravellersKeys`.
  | { owner: 'traveller'; persistence?: Persistence<Value> & { key: TravellersKeys } }
);

const LOAD = Symbol('load');
/** Used when a traveller returns and their stored value is available again. */
const LOAD_ANEW = Symbol('load anew');

/** Milliseconds before a failed read is repeated. The pause doubles each time. */
const FIRST_PAUSE = 500;

export function createAtom<Value>({ key, owner, default: initial, persistence }: AtomOptions<Value>): StateAtom<Value> {
  const held = atom(initial);
  // One record per store, with the changes made before the stored value was loaded.
  const loading = atom(() => ({ state: persistence ? 'waiting' : 'done', changes: [] as Change<Value>[] }));

  const state = atom(
    (get) => get(held),
    (get, set, change: Change<Value> | typeof LOAD | typeof LOAD_ANEW) => {
      const progress = get(loading);
      if (change === LOAD_ANEW) {
        if (progress.state === 'done') Object.assign(progress, { state: 'waiting', changes: [] });
      } else if (change !== LOAD) {
        const value = apply(get(held), change, initial);
        set(held, value);
        if (progress.state === 'done') persistence?.save(value, change === RESET);
        else progress.changes.push(change);
      }
      if (!persistence || progress.state !== 'waiting') return;
      progress.state = 'loading';
      const takeStored = (stored: { value: Value } | undefined) => {
        progress.state = 'done';
        const value = progress.changes.reduce<Value>(
          (current, early) => apply(current, early, initial),
          stored ? stored.value : initial,
        );
        set(held, value);
        if (progress.changes.length > 0) persistence.save(value, progress.changes.at(-1) === RESET);
      };
      // Nothing is saved until the stored value has been read, so it can't be overwritten unseen.
      const load = (pause: number) => {
        persistence.load().then(takeStored, () => setTimeout(() => load(2 * pause), pause));
      };
      load(FIRST_PAUSE);
    },
  );
  state.debugLabel = key;
  state.onMount = (setSelf) => setSelf(LOAD);
  if (owner === 'traveller') {
    forgetWithTraveller((set) => set(state, RESET));
    if (persistence) onTravellerReturn((set) => set(state, LOAD_ANEW));
  }
  return state as StateAtom<Value>;
}

function apply<Value>(current: Value, change: Change<Value>, initial: Value): Value {
  if (change === RESET) return initial;
  return typeof change === 'function' ? (change as (current: Value) => Value)(current) : (change as Value);
}
