import { NativeModules } from 'react-native';

test('a development build on a phone uses a fake host', async () => {
  NativeModules.BrenkNativeBridge = null; // so a phone says that there is no such module
  const { host } = require('./host');
  await expect(host.BrenkNativeBridge.getSharedHeaders()).resolves.toBeDefined();
  await expect(host.UserAuthentication.isLoggedIn()).resolves.toBe(false);
});
