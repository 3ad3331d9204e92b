import { keychain } from '../../platform/keychain';
import { inTimeOrFail } from '../lifecycle/inTime';

/** Milliseconds. Every request of a signed-in traveller stands behind the keychain. */
const PATIENCE = 5000;

const answerInTime = <Value>(answer: Promise<Value>) => inTimeOrFail(answer, PATIENCE, 'The keychain does not answer');

/** The stored value, or false when the service has no entry. Rejects when the entry isn't JSON or doesn't come. */
export async function getItem(service: string): Promise<unknown> {
  const password = await answerInTime(keychain.read(service));
  return password === false ? false : JSON.parse(password);
}

export const setItem = (service: string, value: unknown) =>
  answerInTime(keychain.write(service, service, JSON.stringify(value)));
export const deleteItem = (service: string) => answerInTime(keychain.remove(service));
