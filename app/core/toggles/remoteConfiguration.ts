import { useEffect } from 'react';
import { remoteConfig } from '../../platform/remoteConfig';
import { isProdEnvironment } from '../device/appVersion';
import { doNothingAndReturnUndefined } from '../storage/doNothingAndReturnUndefined';

const DEFAULT_FLAG_VALUES = { upgrade_flexibility_variants: 'DISABLED', da_button_variants_v2: 'DEFAULT' };
const FETCH_INTERVAL_OF_TEST_BUILDS = 3000;

/** Fetches the remote configuration once per run. Until then, and after a failure, the defaults apply. */
export function useFirebaseRemoteConfig(): void {
  useEffect(() => {
    remoteConfig
      .setDefaults(DEFAULT_FLAG_VALUES)
      .then(() => remoteConfig.fetchAndActivate())
      .catch(doNothingAndReturnUndefined);
    if (isProdEnvironment()) return;
    remoteConfig.setMinimumFetchInterval(FETCH_INTERVAL_OF_TEST_BUILDS).catch(doNothingAndReturnUndefined);
  }, []);
}

export const getRemoteConfigFlagValueString = (key: string): string => remoteConfig.getString(key);
