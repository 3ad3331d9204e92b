import { nativeSdk } from './nativeSdk';
import type { RemoteConfig } from './types';

/** Only knows the defaults. Used without the service and as its stand-in. */
function createDefaultsOnly(): RemoteConfig {
  let defaults: Record<string, string> = {};
  return {
    setDefaults: async (values) => {
      defaults = values;
    },
    fetchAndActivate: async () => false,
    setMinimumFetchInterval: async () => {},
    getString: (key) => defaults[key] ?? '',
  };
}

export const remoteConfig = nativeSdk('TavoRemoteConfig', createDefaultsOnly, createDefaultsOnly());
