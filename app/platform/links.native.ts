import { openBrowserAsync } from 'expo-web-browser';
import { Linking, Platform } from 'react-native';
import { buildSettings } from './buildSettings';
import { createLinkHub, type LinkHub } from './createLinkHub';

/**
 * Android would open the operator's website in the app, since its addresses begin like the app's own links. So they are
 * opened in a browser explicitly; iPhones do this by themselves.
 */
async function openOutside(url: string): Promise<void> {
  if (Platform.OS === 'android' && url.startsWith(buildSettings.UNIVERSAL_LINK_PREFIX)) {
    try {
      await openBrowserAsync(url);
      return;
    } catch {} // no browser can be opened explicitly
  }
  await Linking.openURL(url);
}

const hub = createLinkHub(openOutside);

export const links: LinkHub = hub;

Linking.addEventListener('url', ({ url }) => hub.receive(url));
