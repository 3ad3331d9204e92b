/*
 * Connects an atom to `keyValueStore`, with its value as JSON under one key.
 */
import { keyValueStore } from '../../platform/keyValueStore';
import type { Persistence } from '../state/createAtom';
import { doNothingAndReturnUndefined } from './doNothingAndReturnUndefined';

interface StoredValueDecoder<Value> {
  decodeToPromise(input: unknown): Promise<Value>;
}

/** Stores an atom's value under a key. A reset only removes the stored value if asked to. */
export function asyncStorageWithSetSelfEffect<Value, Key extends string = string>(
  key: Key,
  decoder: StoredValueDecoder<Value>,
  removeOnReset = false,
): Persistence<Value> & { key: Key } {
  return {
    key,
    async load() {
      // Outside the `try`, so a failed read rejects and `createAtom` repeats it.
      const stored = await keyValueStore.getItem(key);
      try {
        // The `await` matters: without it, a decoder's rejection would escape the `catch`.
        return stored === null ? undefined : { value: await decoder.decodeToPromise(JSON.parse(stored)) };
      } catch {
        // Reading again wouldn't help with bad content, so it counts as missing.
        return undefined;
      }
    },
    save(value, isReset) {
      if (!isReset) keyValueStore.setItem(key, JSON.stringify(value)).catch(doNothingAndReturnUndefined);
      else if (removeOnReset) keyValueStore.removeItem(key).catch(doNothingAndReturnUndefined);
    },
  };
}
