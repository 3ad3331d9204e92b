import { getGenericPassword, resetGenericPassword, setGenericPassword } from 'react-native-keychain';
import type { Keychain } from './types';

/**
 * Some Android phones lose the key of an entry. The package then makes a new one, with which nobody can read the entry any more:
 * to wait for it would be in vain.
 */
const isKeyLost = (error: unknown) => /tag verification failed/.test(String((error as Error | undefined)?.message));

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
    await setGenericPassword(username, password, { service });
  },
  async remove(service) {
    await resetGenericPassword({ service });
  },
};
