import { forgetWithTraveller, type Owner } from '../state/forgetWithTraveller';

type ValueOrUpdater<Value> = Value | ((current: Value) => Value);

export interface SimpleStateStore<Value> {
  subscribe(listener: () => void): () => void;
  /** Calls every listener, whether or not the value changed. */
  set(valueOrUpdater: ValueOrUpdater<Value>): void;
  get(): Value;
}

export function createSimpleStateStore<Value>(initialState: Value, owner: Owner): SimpleStateStore<Value> {
  if (typeof initialState === 'function') throw new Error('SimpleStateStore can not have a function as its state');
  let state = initialState;
  let listeners: (() => void)[] = [];
  const store: SimpleStateStore<Value> = {
    subscribe(listener) {
      listeners = [...listeners, listener];
      return () => {
        listeners = listeners.filter((other) => other !== listener);
      };
    },
    set(valueOrUpdater) {
      state =
        typeof valueOrUpdater === 'function' ? (valueOrUpdater as (current: Value) => Value)(state) : valueOrUpdater;
      for (const listener of listeners) listener();
    },
    get: () => state,
  };
  if (owner === 'traveller') forgetWithTraveller(() => store.set(() => initialState));
  return store;
}
