import { openBrowserAsync } from 'expo-web-browser';
import { Linking, Platform } from 'react-native';
import { buildSettings } from './buildSettings';
import { createLinkHub, type LinkHub } from './createLinkHub';

/**
 * Android leads whatever begins like the app's own links back into the app, and with them the pages of the operator's website.
 * They go to a browser by name; an iPhone does so by itself.
 */
async function openOutside(url: string): Promise<void> {
  if (Platform.OS === 'android' && url.startsWith(buildSettings.UNIVERSAL_LINK_PREFIX)) {
    try {
      await openBrowserAsync(url);
      return;
    } catch {} // this phone has no browser that can be named
  }
  await Linking.openURL(url);
}

const hub = createLinkHub(openOutside);

export const links: LinkHub = hub;

Linking.addEventListener('url', ({ url }) => hub.receive(url));
