import { createHostStandIn } from './hostStandIn';
import type { Host } from './types';

export const host: Host = createHostStandIn({
  get: (key) => window.localStorage.getItem(key),
  set: (key, value) => window.localStorage.setItem(key, value),
});
