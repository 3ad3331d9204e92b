import { createLinkHub, type LinkHub } from './createLinkHub';

/** With "noopener", browsers don't tell whether the address could be opened. */
export const links: LinkHub = createLinkHub(async (url) => window.open(url, '_blank', 'noopener'));
