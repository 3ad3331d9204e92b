import { getGenericPassword, resetGenericPassword, setGenericPassword } from 'react-native-keychain';
import type { Keychain } from './types';

/**
 * Some Android phones lose the key of an entry. The package then makes a new one, with which nobody can read the entry any more:
 * to wait for it would be in vain.
 */
const isKeyLost = (error: unknown) => /tag verification failed/.test(String((error as Error | undefined)?.message));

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
    lastWrite = setGenericPassword(username, password, { service });
    await lastWrite;
  },
  async remove(service) {
    const write = lastWrite;
    await resetGenericPassword({ service });
    await write.catch(() => {});
    // On Android a write that was still on its way has brought the entry back: only writes and reads wait for one another there.
    if (write === lastWrite) await resetGenericPassword({ service });
  },
};
