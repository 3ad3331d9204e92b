import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { buildSettings } from '../../platform/buildSettings';
import { type Decoder, JsonDecoder } from '../decoding/JsonDecoder';
import { entries } from '../decoding/objects';
import { baseFetchPost } from '../http/typedFetch';
import { useLatestRequest } from '../lifecycle/latestRequest';
import { LogSource } from '../logging/LogSource';
import { logAndReturnResult } from '../logging/remoteLogger';
import { useUserId } from '../session/userIdAtom';
import { createAtom } from '../state/createAtom';
import { GlobalStateKeys } from '../state/GlobalStateKeys';
import { AsyncStorageKeys } from '../storage/AsyncStorageKeys';
import { asyncStorageWithSetSelfEffect } from '../storage/asyncStorageWithSetSelfEffect';
import { doNothingAndReturnUndefined } from '../storage/doNothingAndReturnUndefined';
import { type FeatureToggles, toggleTable } from './toggleTable';

const toggles = entries(toggleTable);

export const DEFAULT_TOGGLES = Object.fromEntries(
  toggles.map(([key, { defaultValue }]) => [key, defaultValue]),
) as FeatureToggles;

export const TOGGLES_REQUEST = {
  toggles: toggles.map(([key, { kind, defaultValue }]) => ({ key, kind, defaultValue })),
};

/** Toggles with an invalid or missing value get their default. Only an answer that isn't a record is logged. */
export const FeatureTogglesDecoder = JsonDecoder.object<FeatureToggles>(
  Object.fromEntries(toggles.map(([key, { decoder }]) => [key, decoder])) as {
    [Key in keyof FeatureToggles]: Decoder<FeatureToggles[Key]>;
  },
  'FeatureTogglesDecoder',
).mapError((error) => logAndReturnResult(error, LogSource.APP_GENERAL, DEFAULT_TOGGLES));

export const FeatureToggleResponseDecoder = JsonDecoder.object<{ toggles: FeatureToggles }>(
  { toggles: FeatureTogglesDecoder },
  'FeatureToggleResponseDecoder',
);

export const featureFlags = createAtom<FeatureToggles>({
  key: GlobalStateKeys.FeatureFlags,
  owner: 'phone',
  default: DEFAULT_TOGGLES,
  persistence: asyncStorageWithSetSelfEffect(AsyncStorageKeys.FeatureFlags, FeatureTogglesDecoder, true),
});

/** The token tells the backend who the user is. */
export async function fetchMultipleToggles(request: typeof TOGGLES_REQUEST): Promise<FeatureToggles> {
  const url = `${buildSettings.BASE_URL}/user/feature-toggles/lookup`;
  return (await baseFetchPost(url, request, FeatureToggleResponseDecoder, { isPersonal: true })).toggles;
}

/** Loads the user's toggles at start-up and whenever the user changes. If that fails, the last known ones stay. */
export function useLoadFeatureTogglesRemote(): void {
  const userId = useUserId();
  const setFeatureFlags = useSetAtom(featureFlags);
  const latestRequest = useLatestRequest();
  useEffect(() => {
    const isNewest = latestRequest.begin();
    fetchMultipleToggles(TOGGLES_REQUEST).then(
      (toggles) => isNewest() && setFeatureFlags(toggles),
      doNothingAndReturnUndefined,
    );
  }, [userId, setFeatureFlags, latestRequest]);
}

export function useFeatureFlag<Key extends keyof FeatureToggles>(key: Key): FeatureToggles[Key] {
  return useAtomValue(featureFlags)[key];
}
