import { buildSettings } from './buildSettings';
import { mobileTokenStandIn } from './mobileTokenStandIn';
import type { MobileTokenSdk } from './mobileTokenTypes';

/** Undefined if the browser can't hold a token. */
export const mobileToken: MobileTokenSdk | undefined =
  buildSettings.ENV === 'production' ? undefined : mobileTokenStandIn;
