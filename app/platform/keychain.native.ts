import { ACCESSIBLE, getGenericPassword, resetGenericPassword, setGenericPassword } from 'react-native-keychain';
import type { Keychain } from './types';

/** Some Android phones lose an entry's key. The entry can never be read again, so it counts as missing. */
const isKeyLost = (error: unknown) => /tag verification failed/.test(String((error as Error | undefined)?.message));

/** Keeps the entry out of iPhone backups. Like before, it can be read once the phone has been unlocked after a restart. */
const accessible = ACCESSIBLE.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY;

let lastWrite: Promise<unknown> = Promise.resolve();

export const keychain: Keychain = {
  async read(service) {
    try {
      const entry = await getGenericPassword({ service });
      return entry ? entry.password : false;
    } catch (error) {
      if (isKeyLost(error)) return false;
      throw error;
    }
  },
  async write(service, username, password) {
    lastWrite = setGenericPassword(username, password, { service, accessible });
    await lastWrite;
  },
  async remove(service) {
    const write = lastWrite;
    await resetGenericPassword({ service });
    await write.catch(() => {});
    // Android doesn't queue removals behind writes, so a write that was still running has restored the entry.
    if (write === lastWrite) await resetGenericPassword({ service });
  },
};
