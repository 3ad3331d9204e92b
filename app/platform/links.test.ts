import { Linking, Platform } from 'react-native';
import { buildSettings } from './buildSettings';
import { links } from './links';

const mockOpenBrowser = jest.fn();
jest.mock('../../node_modules/expo-web-browser/build/ExpoWebBrowser', () => ({
  __esModule: true,
  default: { openBrowserAsync: (url: string) => mockOpenBrowser(url) },
}));

const OWN = `${buildSettings.UNIVERSAL_LINK_PREFIX}/canopy`;

test.each([
  ['android', OWN, true, ['browser']],
  ['android', OWN, false, ['browser', 'system']],
  ['android', 'https://vovav.example/', true, ['system']],
  ['android', 'tel:22000001', true, ['system']],
  ['ios', OWN, true, ['system']],
] as const)('on %s, opens %s (browser available: %s) with %s', async (os, url, hasBrowser, ways) => {
  const asked: string[] = [];
  jest.replaceProperty(Platform, 'OS', os);
  jest.spyOn(Linking, 'openURL').mockImplementation(async () => void asked.push('system'));
  mockOpenBrowser.mockImplementation(async () => {
    asked.push('browser');
    if (!hasBrowser) throw new Error('No matching activity');
  });
  await links.open(url);
  expect(asked).toEqual(ways);
  jest.restoreAllMocks();
});
