import { nativeSdk } from './nativeSdk';
import type { Updates } from './types';

/** The script layer that came with the app, and no other. */
const absent: Updates = { wrap: (component) => component, getRunningUpdate: async () => null };

export const updates = nativeSdk('TavoUpdates', () => absent, absent);
