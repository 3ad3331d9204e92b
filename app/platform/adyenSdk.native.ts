import { AppRegistry, NativeModules } from 'react-native';
import { adyenStandIn } from './adyenStandIn';
import type { AdyenSdk } from './adyenTypes';
import { buildSettings } from './buildSettings';

/** The package throws as soon as it is loaded where the host lacks its native part. */
function loadSdk(): AdyenSdk {
  // While the sheet lies over the app, Android runs timers only for a task. The package begins this one and ends it itself.
  AppRegistry.registerHeadlessTask('ADYEN_DROPIN_TASK', () => () => new Promise(() => {}));
  return require('@adyen/react-native');
}

const getSubstitute = () => (buildSettings.ENV === 'production' ? undefined : adyenStandIn);

/** Undefined where nobody can pay by card or Swish. */
export const adyenSdk: AdyenSdk | undefined = NativeModules.AdyenDropIn ? loadSdk() : getSubstitute();
