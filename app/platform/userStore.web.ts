import { sessionStore } from './sessionStore';

/**
 * Storage for the signed-in user's profile. In a browser it is limited to the tab, like the login itself: another tab
 * would find a user without a login and sign both out.
 */
export const userStore = {
  getItem: async (key: string): Promise<string | null> => sessionStore.get(key),
  setItem: async (key: string, value: string): Promise<void> => sessionStore.set(key, value),
  removeItem: async (key: string): Promise<void> => sessionStore.remove(key),
};
