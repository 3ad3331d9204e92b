import type { Engine } from './engine.ts';
import type { Memory } from './memory.ts';
import type { NativeModule } from './nativeModules.ts';

/** Imitates the phone's storage and keychain. */
export function createStores(
  memory: Memory,
  call: Engine['call'],
  onFault: (fault: string) => void,
): Record<'RNCAsyncStorage' | 'RNKeychainManager', NativeModule> {
  const { texts, secrets } = memory;
  const onceUnlocked = (act: () => void) => (memory.lock ? void memory.lock.then(() => call(act)) : act());
  return {
    RNCAsyncStorage: {
      multiGet(keys: string[], answer) {
        const read = (key: string) => [key, texts.get(key) ?? null];
        onceUnlocked(() => answer(null, keys.map(read)));
      },
      multiSet(pairs: [string, string][], answer) {
        for (const [key, text] of pairs) {
          // The spec doesn't define the content of a pair.
          if (typeof text !== 'string') onFault(`RNCAsyncStorage.multiSet: ${key} is ${text}, not String`);
          onceUnlocked(() => texts.set(key, text));
        }
        onceUnlocked(() => answer(null));
      },
      multiRemove(keys: string[], answer) {
        onceUnlocked(() => {
          for (const key of keys) texts.delete(key);
          answer(null);
        });
      },
    },
    RNKeychainManager: {
      async getGenericPasswordForOptions({ service }) {
        await memory.lock;
        return secrets.get(service) ?? false;
      },
      async setGenericPasswordForOptions({ service }, username, password) {
        await memory.lock;
        secrets.set(service, { service, username, password });
        return { service, storage: 'KC' };
      },
      async resetGenericPasswordForOptions({ service }) {
        await memory.lock;
        return secrets.delete(service);
      },
    },
  };
}
