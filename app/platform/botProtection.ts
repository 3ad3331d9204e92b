import { nativeSdk } from './nativeSdk';
import { platformFetch } from './platformFetch';
import type { BotProtection } from './types';

/** Sends requests as they are. */
const absent: BotProtection = {
  setSdkKey: () => {},
  getCookie: async () => '',
  fetch: (url, { datadome: _, ...init }) => platformFetch(url, init),
};

export const botProtection = nativeSdk('TavoBotProtection', () => absent, absent);
