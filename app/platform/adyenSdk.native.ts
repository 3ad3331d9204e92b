import { AppRegistry, NativeModules } from 'react-native';
import { adyenStandIn } from './adyenStandIn';
import type { AdyenSdk } from './adyenTypes';
import { buildSettings } from './buildSettings';

/** The package throws on import if the host lacks its native module. */
function loadSdk(): AdyenSdk {
  // While the payment sheet covers the app, Android only runs timers during a headless task. The package starts and
  // ends this one.
  AppRegistry.registerHeadlessTask('ADYEN_DROPIN_TASK', () => () => new Promise(() => {}));
  return require('@adyen/react-native');
}

const getSubstitute = () => (buildSettings.ENV === 'production' ? undefined : adyenStandIn);

/** Undefined if payment by card and Swish isn't available. */
export const adyenSdk: AdyenSdk | undefined = NativeModules.AdyenDropIn ? loadSdk() : getSubstitute();
