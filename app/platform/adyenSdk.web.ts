import { adyenStandIn } from './adyenStandIn';
import type { AdyenSdk } from './adyenTypes';

/** The page that plays a bank or Swish in another tab leaves its return link under this key of the local storage. */
const RETURN = 'tavo.adyenReturn';

window.addEventListener('storage', ({ key, newValue }) => {
  if (key === RETURN && newValue) adyenStandIn.returnBy(newValue);
});

export const adyenSdk: AdyenSdk | undefined = adyenStandIn;
