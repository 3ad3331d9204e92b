import * as reactNativeKeychain from 'react-native-keychain';
import { keychain } from './keychain';

test.each([
  ['stays away', undefined, false],
  ['makes room for a newer one', 'newer', 'newer'],
])('an entry removed while still being written %s', async (_, newer, left) => {
  const { promise: isSlowOver, resolve: endSlow } = Promise.withResolvers<void>();
  const { setGenericPassword } = reactNativeKeychain;
  jest.spyOn(reactNativeKeychain, 'setGenericPassword').mockImplementationOnce(async (...given) => {
    await isSlowOver;
    return setGenericPassword(...given);
  });
  const write = keychain.write('login', 'kari', 'old');
  const removal = keychain.remove('login');
  endSlow();
  await write;
  if (newer) await keychain.write('login', 'kari', newer);
  await removal;
  expect(await keychain.read('login')).toBe(left);
});
