import { adyenStandIn } from './adyenStandIn';
import type { AdyenSdk } from './adyenTypes';
import { buildSettings } from './buildSettings';

/** The page that plays a bank or Swish in another tab leaves its return link under this key of the local storage. */
const RETURN = 'tavo.adyenReturn';

window.addEventListener('storage', ({ key, newValue }) => {
  if (key === RETURN && newValue) adyenStandIn.returnBy(newValue);
});

/** Undefined where nobody can pay by card or Swish. */
export const adyenSdk: AdyenSdk | undefined = buildSettings.ENV === 'production' ? undefined : adyenStandIn;
