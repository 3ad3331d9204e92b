import { sessionStore } from './sessionStore';
import type { Keychain } from './types';

/** Secrets are kept until the browser tab closes, never in persistent storage. */
export const keychain: Keychain = {
  async read(service) {
    return sessionStore.get(`keychain.${service}`) ?? false;
  },
  async write(service, _username, password) {
    sessionStore.set(`keychain.${service}`, password);
  },
  async remove(service) {
    sessionStore.remove(`keychain.${service}`);
  },
};
