import type { VippsBridge } from './types';
import { createVippsBridgeStandIn } from './vippsBridgeStandIn';

/** The page that plays Vipps in another tab leaves its return link under this key of the local storage. */
const CALLBACK = 'tavo.vippsCallback';

const standIn = createVippsBridgeStandIn();

window.addEventListener('storage', ({ key, newValue }) => {
  if (key === CALLBACK && newValue) standIn.callBack(newValue);
});

export const vippsBridge: VippsBridge = standIn;
