import { sessionStore } from './sessionStore';

/**
 * Where the signed-in user's profile is kept. In a browser it lives as long as the login itself, for one tab: another one would
 * find a user there without a login, and sign both out.
 */
export const userStore = {
  getItem: async (key: string): Promise<string | null> => sessionStore.get(key),
  setItem: async (key: string, value: string): Promise<void> => sessionStore.set(key, value),
  removeItem: async (key: string): Promise<void> => sessionStore.remove(key),
};
