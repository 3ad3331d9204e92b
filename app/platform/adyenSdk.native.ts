import { NativeModules } from 'react-native';
import { adyenStandIn } from './adyenStandIn';
import type { AdyenSdk } from './adyenTypes';
import { buildSettings } from './buildSettings';

/** The package throws as soon as it is loaded where the host lacks its native part. */
const loadSdk = (): AdyenSdk => require('@adyen/react-native');

const getSubstitute = () => (buildSettings.ENV === 'production' ? undefined : adyenStandIn);

/** Undefined where nobody can pay by card or Swish. */
export const adyenSdk: AdyenSdk | undefined = NativeModules.AdyenDropIn ? loadSdk() : getSubstitute();
