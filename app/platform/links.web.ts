import { createLinkHub, type LinkHub } from './createLinkHub';

/** With "noopener" a browser never tells whether the address could be opened. */
export const links: LinkHub = createLinkHub(async (url) => window.open(url, '_blank', 'noopener'));
