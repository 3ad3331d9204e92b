import { NativeModules } from 'react-native';
import { buildSettings } from './buildSettings';

/**
 * The native module of that name. Where the phone's host lacks it, a development build gets the stand-in; a production
 * build gets the absent form, which never pretends that something worked.
 */
export function nativeSdk<Sdk extends object>(name: string, createStandIn: () => Sdk, absent: Sdk): Sdk {
  const module = NativeModules[name] as Sdk | undefined;
  return module ?? (buildSettings.ENV === 'production' ? absent : createStandIn());
}
