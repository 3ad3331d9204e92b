import { adyenStandIn } from './adyenStandIn';
import type { AdyenSdk } from './adyenTypes';
import { buildSettings } from './buildSettings';

/** Local storage key under which the page that imitates a bank or Swish, in another tab, leaves its return link. */
const RETURN = 'tavo.adyenReturn';

window.addEventListener('storage', ({ key, newValue }) => {
  if (key === RETURN && newValue) adyenStandIn.returnBy(newValue);
});

/** Undefined if payment by card and Swish isn't available. */
export const adyenSdk: AdyenSdk | undefined = buildSettings.ENV === 'production' ? undefined : adyenStandIn;
