import { nativeSdk } from './nativeSdk';
import type { RemoteConfig } from './types';

/** Knows the defaults and nothing else: the same where the service is absent and where it is played. */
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
