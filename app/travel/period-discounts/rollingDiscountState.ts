import { atom, useSetAtom } from 'jotai';
import { useEffect, useMemo, useRef, useState } from 'react';
import { useAttempt } from '../../core/remoteData/failedReads';
import {
  type LastFetched,
  updateToNow,
  updateToNowIfMoreThanXUnitOfTimePassedSinceLastFetched,
} from '../../core/remoteData/lastFetched';
import { userIdAtom } from '../../core/session/userIdAtom';
import { createAtom } from '../../core/state/createAtom';
import { GlobalStateKeys } from '../../core/state/GlobalStateKeys';
import { toLoadable, useLoadable } from '../../core/state/useLoadable';
import { getRollingDiscountStatus, type RollingDiscountType } from './rollingDiscountStatus';

const lastFetchedAtom = createAtom<LastFetched>({
  key: GlobalStateKeys.RollingDiscountStatusLastFetched,
  default: updateToNow(),
});

/** Loads for each traveller, and again whenever something is written to it. */
export const getRollingDiscountStatusSelector = atom(
  async (get) => {
    get(lastFetchedAtom);
    return get(userIdAtom) ? getRollingDiscountStatus() : [];
  },
  (_, set, _value?: unknown) => set(lastFetchedAtom, updateToNow()),
);
getRollingDiscountStatusSelector.debugLabel = GlobalStateKeys.GetRollingDiscountStatusSelector;

/** However many readers ask for it, a load that has failed is tried again once. */
const retryFailedLoadAtom = atom(null, (get, set) => {
  const { state } = get(toLoadable(getRollingDiscountStatusSelector));
  if (state === 'hasError') set(lastFetchedAtom, updateToNow());
});

function useRetryWhenBack(): void {
  const retry = useSetAtom(retryFailedLoadAtom);
  const attempt = useAttempt();
  const last = useRef(attempt);
  useEffect(() => {
    if (last.current !== attempt) retry();
    last.current = attempt;
  }, [attempt, retry]);
}

export function useRollingDiscountStatus(rollingDiscountType: RollingDiscountType) {
  useRetryWhenBack();
  const rollingDiscountStatusLoadable = useLoadable(getRollingDiscountStatusSelector);
  return useMemo(() => {
    const { state } = rollingDiscountStatusLoadable;
    const rollingDiscountStatus =
      state === 'hasValue'
        ? rollingDiscountStatusLoadable.contents.find(({ discountType }) => discountType === rollingDiscountType)
        : undefined;
    const hasRollingDiscountInSession =
      rollingDiscountStatus !== undefined && rollingDiscountStatus.numberOfTrips !== 0;
    return { rollingDiscountStatusLoadable, rollingDiscountStatus, hasRollingDiscountInSession };
  }, [rollingDiscountStatusLoadable, rollingDiscountType]);
}

export function useReisStatus() {
  const status = useRollingDiscountStatus('REIS');
  return {
    reisStatus: status.rollingDiscountStatus,
    hasReisInSession: status.hasRollingDiscountInSession,
    reisStatusLoadable: status.rollingDiscountStatusLoadable,
  };
}

export function useSkyssDiscountStatus() {
  const status = useRollingDiscountStatus('SKYSS');
  return {
    skyssDiscountStatus: status.rollingDiscountStatus,
    hasSkyssDiscountInSession: status.hasRollingDiscountInSession,
    skyssDiscountStatusLoadable: status.rollingDiscountStatusLoadable,
  };
}

/** Unless forced, what is younger than five seconds is new enough. */
export function useReloadRollingDiscountStatus(isForced = false): () => void {
  const setLastFetched = useSetAtom(lastFetchedAtom);
  const [reload] = useState(() => () => {
    if (isForced) setLastFetched(updateToNow());
    else setLastFetched((last) => updateToNowIfMoreThanXUnitOfTimePassedSinceLastFetched(last, 'seconds', 5));
  });
  return reload;
}
