import { getGenericPassword, resetGenericPassword, setGenericPassword } from 'react-native-keychain';
import type { Keychain } from './types';

export const keychain: Keychain = {
  async read(service) {
    const entry = await getGenericPassword({ service });
    return entry ? entry.password : false;
  },
  async write(service, username, password) {
    await setGenericPassword(username, password, { service });
  },
  async remove(service) {
    await resetGenericPassword({ service });
  },
};
