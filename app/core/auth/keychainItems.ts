import { keychain } from '../../platform/keychain';
import { unlessHanging } from '../../platform/unlessHanging';

const answerInTime = <Value>(answer: Promise<Value>) => unlessHanging(answer, 'The keychain does not answer');

/**
 * Returns the stored value, or false when there is none. Rejects when the entry isn't JSON or the keychain doesn't
 * answer.
 */
export async function getItem(service: string): Promise<unknown> {
  const password = await answerInTime(keychain.read(service));
  return password === false ? false : JSON.parse(password);
}

export const setItem = (service: string, value: unknown) =>
  answerInTime(keychain.write(service, service, JSON.stringify(value)));
export const deleteItem = (service: string) => answerInTime(keychain.remove(service));
