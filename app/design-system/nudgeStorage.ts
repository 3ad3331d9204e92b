import { useEffect, useEffectEvent, useState } from 'react';
import { LogSource } from '../core/logging/LogSource';
import { remoteLogger } from '../core/logging/remoteLogger';
import { doNothingAndReturnUndefined } from '../core/storage/doNothingAndReturnUndefined';
import { keyValueStore } from '../platform/keyValueStore';

/** Nudges that can be dismissed for good. */
export const NudgeName = {
  ROLLING_DISCOUNT_SKYSS: 'ROLLING_DISCOUNT_SKYSS',
  ROLLING_DISCOUNT_REIS: 'ROLLING_DISCOUNT_REIS',
} as const;

export type NudgeName = (typeof NudgeName)[keyof typeof NudgeName];

const getKey = (name: NudgeName) => `NUDGE_${name}`;

export async function hasDismissedNudgeAsyncStorageValue(name: NudgeName): Promise<boolean> {
  const key = getKey(name);
  try {
    return JSON.parse((await keyValueStore.getItem(key)) ?? 'false') === true;
  } catch (error) {
    remoteLogger.info(LogSource.APP_GENERAL, `Reading ${key} from the key-value store failed`, error);
    return false;
  }
}

export const saveUserHasDismissedNudge = (name: NudgeName): Promise<void> =>
  keyValueStore.setItem(getKey(name), 'true');

/** Shows all nudges again. Resolves before the storage has answered. */
export async function resetAllNudgeKeys(): Promise<void> {
  for (const name of Object.values(NudgeName)) {
    keyValueStore.setItem(getKey(name), 'false').catch(doNothingAndReturnUndefined);
  }
}

/** Counts as dismissed until the storage has been read. Without a name nothing is remembered. */
export function useNudgeAsyncStorage(name?: NudgeName) {
  const [hasDismissedNudge, setHasDismissedNudge] = useState(true);

  const readDismissal = useEffectEvent(() => {
    if (name) hasDismissedNudgeAsyncStorageValue(name).then(setHasDismissedNudge);
    else setHasDismissedNudge(false);
  });
  // Reads the name only once, when the nudge appears.
  useEffect(() => readDismissal(), []);

  const onDismissNudge = () => {
    setHasDismissedNudge(true);
    if (name) saveUserHasDismissedNudge(name).catch(doNothingAndReturnUndefined);
  };
  return { hasDismissedNudge, onDismissNudge };
}
