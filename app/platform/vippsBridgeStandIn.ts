import { links } from './links';
import type { VippsBridge } from './types';

/** Imitates the host's Vipps bridge: opens the payment as a web page. `callBack` imitates the return from Vipps. */
export function createVippsBridgeStandIn() {
  const listeners = new Set<(link: string) => void>();
  const opened: string[] = [];
  return {
    /** Addresses of all payments so far. */
    opened,
    async initiatePayment(url) {
      opened.push(url);
      await links.open(url);
    },
    followCallbacks(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    callBack(link: string) {
      for (const listener of [...listeners]) listener(link);
    },
  } satisfies VippsBridge & Record<string, unknown>;
}
