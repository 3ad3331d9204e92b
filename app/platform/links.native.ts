import { Linking } from 'react-native';
import { createLinkHub, type LinkHub } from './createLinkHub';

const hub = createLinkHub((url) => Linking.openURL(url));

export const links: LinkHub = hub;

Linking.addEventListener('url', ({ url }) => hub.receive(url));
