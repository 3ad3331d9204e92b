import { nativeSdk } from './nativeSdk';
import type { Updates } from './types';

/** The script layer that came with the app, and no other. */
const absent: Updates = {
  wrap: (component) => component,
  getRunningUpdate: async () => null,
  sync: () => Promise.reject(new Error('This phone has no update service')),
};

export const updates = nativeSdk('TavoUpdates', () => absent, absent);
