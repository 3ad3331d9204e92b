import { listBuildSettings } from '../../tools/listBuildSettings';

/** Loads a module as in a build with these settings. */
function load<Module>(require: () => Module, settings: Record<string, string>): Module {
  jest.replaceProperty(process, 'env', { ...process.env, ...settings });
  let module: Module | undefined;
  jest.isolateModules(() => {
    module = require();
  });
  return module as Module;
}

afterEach(() => jest.restoreAllMocks());

const production = {
  ...Object.fromEntries(listBuildSettings().map((name) => [name, 'x'])),
  EXPO_PUBLIC_ENV: 'production',
};

test('a production build never replaces missing payment or ticket modules with fakes', async () => {
  expect(load(() => require('./adyenSdk'), {}).adyenSdk).toBeDefined();
  expect(load(() => require('./adyenSdk'), production).adyenSdk).toBeUndefined();
  expect(load(() => require('./mobileToken'), production).mobileToken).toBeUndefined();
  await expect(load(() => require('./vippsBridge'), production).vippsBridge.initiatePayment('x')).rejects.toThrow();
});

test('a production build throws if a setting is missing or empty', () => {
  const settings = { ...production, EXPO_PUBLIC_BASE_URL: '' };
  expect(() => load(() => require('./buildSettings'), settings)).toThrow('EXPO_PUBLIC_BASE_URL');
});

test('Android shows maps only with an API key, iPhones always', () => {
  const isAvailable = (OS: string, EXPO_PUBLIC_GOOGLE_MAPS_KEY: string) => {
    const requireOnPhone = () => {
      Object.assign(require('react-native').Platform, { OS });
      return require('./map/isMapAvailable');
    };
    return load(requireOnPhone, { EXPO_PUBLIC_GOOGLE_MAPS_KEY }).isMapAvailable;
  };
  expect([isAvailable('android', ''), isAvailable('android', 'key'), isAvailable('ios', '')]).toEqual([
    false,
    true,
    true,
  ]);
});
