import { mobileTokenStandIn } from './mobileTokenStandIn';
import type { MobileTokenSdk } from './mobileTokenTypes';

export const mobileToken: MobileTokenSdk | undefined = mobileTokenStandIn;
