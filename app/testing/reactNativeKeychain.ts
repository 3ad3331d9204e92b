/** Mocks react-native-keychain, which can't load without a phone. */
const entries = new Map<string, { username: string; password: string }>();

export const ACCESSIBLE = { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 'AccessibleAfterFirstUnlockThisDeviceOnly' };

/**
 * Gives false, not null, for a service without an entry, like the real library.
 */
export const getGenericPassword = async ({ service }: { service: string }) => entries.get(service) ?? false;

/**
 * Saving again replaces both name and password of that service. `void` keeps the map itself from
 * being returned.
 */
export const setGenericPassword = async (username: string, password: string, { service }: { service: string }) =>
  void entries.set(service, { username, password });

export const resetGenericPassword = async ({ service }: { service: string }) => entries.delete(service);
