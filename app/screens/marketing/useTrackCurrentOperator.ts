import { useEffect } from 'react';
import { JsonDecoder } from '../../core/decoding/JsonDecoder';
import { hasValue } from '../../core/remoteData/LocalLoadable';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import { AsyncStorageAction, logAsyncStorageError } from '../../core/storage/keyValueStorage';
import { analytics } from '../../platform/analytics';
import { keyValueStore } from '../../platform/keyValueStore';
import { marketing } from '../../platform/marketing';
import { useGetOperatorFromGeolocation } from '../local-operators/localOperatorSources';

const KEY = 'GEO_OPERATOR_KEY';

async function getSavedGeoOperator(): Promise<string | null> {
  try {
    const stored = await keyValueStore.getItem(KEY);
    return stored ? await JsonDecoder.string.decodeToPromise(JSON.parse(stored)) : null;
  } catch (error) {
    logAsyncStorageError(AsyncStorageAction.GET, KEY, error);
    return null;
  }
}

const saveGeoOperator = (operator: string): Promise<void> =>
  keyValueStore
    .setItem(KEY, JSON.stringify(operator))
    .catch((error) => logAsyncStorageError(AsyncStorageAction.SET, KEY, error));

async function trackOperator(operator: string): Promise<void> {
  const former = await getSavedGeoOperator();
  analytics.setUserProperty('currentGeoOperator', operator).catch(doNothingAndReturnUndefined);
  marketing.setUserAttribute('Current Geo-operator', operator);
  if (operator === former) return;
  marketing.trackEvent('App event: Ny geo-operatør', { from: former ?? 'UNDEFINED', to: operator });
  await saveGeoOperator(operator);
}

/** Keeps track of the local bus operator at the traveller's position. */
export function useTrackCurrentOperator(): void {
  const lookup = useGetOperatorFromGeolocation();
  useEffect(() => {
    if (hasValue(lookup) && lookup.contents) trackOperator(lookup.contents);
  }, [lookup]);
}
