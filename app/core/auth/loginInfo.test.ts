import * as reactNativeKeychain from 'react-native-keychain';
import { isLoggedInWithB2C } from './loginInfo';

const LOST_KEY =
  'Decryption failed: Authentication tag verification failed. This usually indicates that the encrypted data was modified, corrupted, or is being decrypted with the wrong key.';

const readFailingWith = (message: string) => {
  jest.spyOn(reactNativeKeychain, 'getGenericPassword').mockRejectedValueOnce(new Error(message));
  return isLoggedInWithB2C();
};

test('counts as signed out if the phone has lost the login’s key, not if it is locked', async () => {
  expect(await readFailingWith(LOST_KEY)).toBe(false);
  await expect(readFailingWith('User interaction is not allowed.')).rejects.toThrow('interaction'); // a locked phone
});
