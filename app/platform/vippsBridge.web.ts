import type { VippsBridge } from './types';
import { createVippsBridgeStandIn } from './vippsBridgeStandIn';

/** Local storage key under which the page that imitates Vipps, in another tab, leaves its return link. */
const CALLBACK = 'tavo.vippsCallback';

const standIn = createVippsBridgeStandIn();

window.addEventListener('storage', ({ key, newValue }) => {
  if (key === CALLBACK && newValue) standIn.callBack(newValue);
});

export const vippsBridge: VippsBridge = standIn;
