import { keychain } from '../../platform/keychain';

/** The stored value, or false when the service has no entry. Rejects when the entry isn't JSON. */
export async function getItem(service: string): Promise<unknown> {
  const password = await keychain.read(service);
  return password === false ? false : JSON.parse(password);
}

export const setItem = (service: string, value: unknown) => keychain.write(service, service, JSON.stringify(value));
export const deleteItem = (service: string) => keychain.remove(service);
