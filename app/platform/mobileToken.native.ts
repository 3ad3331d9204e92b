import { NativeModules } from 'react-native';
import { buildSettings } from './buildSettings';
import { mobileTokenStandIn } from './mobileTokenStandIn';
import type { MobileTokenSdk } from './mobileTokenTypes';

const getSubstitute = () => (buildSettings.ENV === 'production' ? undefined : mobileTokenStandIn);

/** Undefined where the phone can't hold a token. */
export const mobileToken: MobileTokenSdk | undefined = NativeModules.MobileToken ?? getSubstitute();
