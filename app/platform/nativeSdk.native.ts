import { NativeModules } from 'react-native';
import { buildSettings } from './buildSettings';

/**
 * Returns the native module of that name. If the host lacks it, development builds get a stand-in; production builds
 * get `absent`, which never pretends that something worked.
 */
export function nativeSdk<Sdk extends object>(name: string, createStandIn: () => Sdk, absent: Sdk): Sdk {
  const module = NativeModules[name] as Sdk | undefined;
  return module ?? (buildSettings.ENV === 'production' ? absent : createStandIn());
}
