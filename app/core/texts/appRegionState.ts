/*
 * Holds the chosen region in a persisted atom that belongs to the phone, so it outlasts a
 * sign-out. Components use the hooks, which follow the atom, while `getRegion` reads the same
 * storage key directly. Both go through one decoder and so agree on unknown values.
 */
import { useAtom, useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { analytics } from '../../platform/analytics';
import { keyValueStore } from '../../platform/keyValueStore';
import { JsonDecoder } from '../decoding/JsonDecoder';
import { values } from '../decoding/objects';
import { LogSource } from '../logging/LogSource';
import { remoteLogger } from '../logging/remoteLogger';
import { createAtom } from '../state/createAtom';
import { GlobalStateKeys } from '../state/GlobalStateKeys';
import { asyncStorageWithSetSelfEffect } from '../storage/asyncStorageWithSetSelfEffect';
import { doNothingAndReturnUndefined } from '../storage/doNothingAndReturnUndefined';
import { AppRegion } from './AppRegion';

const STORAGE_KEY = 'APP_REGION';

export const selectableAppRegions = values(AppRegion);

/** An unknown region counts as Norway. */
export const AppRegionDecoder = JsonDecoder.enumeration<AppRegion>(AppRegion, 'AppRegionDecoder').mapError((error) => {
  remoteLogger.error(LogSource.APP_GENERAL, error);
  return AppRegion.Norway;
});

export const appRegionAtom = createAtom<AppRegion>({
  key: GlobalStateKeys.AppRegion,
  owner: 'phone',
  default: AppRegion.Norway,
  persistence: asyncStorageWithSetSelfEffect(STORAGE_KEY, AppRegionDecoder),
});

export function useAppRegionContext() {
  const [appRegion, setAppRegion] = useAtom(appRegionAtom);
  useEffect(() => {
    // Runs on mount and after each change of region.
    analytics.setUserProperty('appRegion', appRegion).catch(doNothingAndReturnUndefined);
  }, [appRegion]);
  // Narrows the setter to plain regions, although the atom also takes a function or RESET.
  return { appRegion, setAppRegion: setAppRegion as (region: AppRegion) => void };
}

export const useIsAppRegionSweden = () => isSweden(useAtomValue(appRegionAtom));

/**
 * Takes any value, so one that hasn't been decoded can be tested too.
 */
export const isNorway = (region: unknown) => region === AppRegion.Norway;
export const isSweden = (region: unknown) => region === AppRegion.Sweden;

/** The stored region, for code outside screens. Rejects when what is stored isn't JSON. */
export async function getRegion(): Promise<AppRegion> {
  const stored = await keyValueStore.getItem(STORAGE_KEY);
  // A missing value is replaced before decoding, so it isn't logged as an unknown region. A stored
  // "sweden" in quotes is parsed to the bare word first.
  return AppRegionDecoder.decodeToPromise(stored === null ? AppRegion.Norway : JSON.parse(stored));
}
