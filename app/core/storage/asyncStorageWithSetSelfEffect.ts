import { keyValueStore } from '../../platform/keyValueStore';
import type { Persistence } from '../state/createAtom';
import { doNothingAndReturnUndefined } from './doNothingAndReturnUndefined';

interface StoredValueDecoder<Value> {
  decodeToPromise(input: unknown): Promise<Value>;
}

/** Binds an atom to a key of the key-value store. A reset removes the stored value only when asked to. */
export function asyncStorageWithSetSelfEffect<Value, Key extends string = string>(
  key: Key,
  decoder: StoredValueDecoder<Value>,
  removeOnReset = false,
): Persistence<Value> & { key: Key } {
  return {
    key,
    async load() {
      const stored = await keyValueStore.getItem(key);
      try {
        return stored === null ? undefined : { value: await decoder.decodeToPromise(JSON.parse(stored)) };
      } catch {
        return undefined;
      }
    },
    save(value, isReset) {
      if (!isReset) keyValueStore.setItem(key, JSON.stringify(value)).catch(doNothingAndReturnUndefined);
      else if (removeOnReset) keyValueStore.removeItem(key).catch(doNothingAndReturnUndefined);
    },
  };
}
