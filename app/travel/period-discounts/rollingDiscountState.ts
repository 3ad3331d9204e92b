/*
 * Holds the rolling discounts of the traveller in shared state and decides when to load them
 * again. Everything turns on the time in `lastFetchedAtom`: the selector depends on it, so writing
 * a new time makes the old result stale and leads to a new load. The hooks read the shared list
 * and ask `renewAtom`, on mounting and whenever the retry count changes, whether a load is due.
 * `useReloadRollingDiscountStatus` writes the time directly instead.
 */
import { atom, useSetAtom } from 'jotai';
import moment from 'moment-timezone';
import { useEffect, useMemo, useRef, useState } from 'react';
import { isToday } from '../../core/formatting/days';
import { useRetryCount } from '../../core/remoteData/failedReads';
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

/**
 * The default is the time when this module is loaded, so without a stored time the first mount on
 * that day doesn't trigger a second load.
 */
const lastFetchedAtom = createAtom<LastFetched>({
  key: GlobalStateKeys.RollingDiscountStatusLastFetched,
  owner: 'phone',
  default: updateToNow(),
});

/** Loads the discounts of the signed-in traveller. Writing any value loads them again. */
export const getRollingDiscountStatusSelector = atom(
  async (get) => {
    // Read only to depend on it. Without this line a new time would reload nothing.
    get(lastFetchedAtom);
    // Reading the user id here also makes the list load anew when another traveller signs in, and
    // become empty on signing out.
    return get(userIdAtom) ? getRollingDiscountStatus() : [];
  },
  (_, set, _value?: unknown) => set(lastFetchedAtom, updateToNow()),
);
getRollingDiscountStatusSelector.debugLabel = GlobalStateKeys.GetRollingDiscountStatusSelector;

/**
 * Loads the discounts again on a new day, as they count the last 30 days. After a failure it tries again only if
 * `isOccasion`. All readers share one request.
 */
const renewAtom = atom(null, (get, set, isOccasion: boolean) => {
  // The calendar date counts, not the hours passed: a load at 23:50 is out of date at 00:10. Once
  // the first reader has written the new time, the others find it to be of today and don't write
  // again.
  const isOfToday = isToday(moment(get(lastFetchedAtom)));
  // After one reader has restarted a failed load, its state is no longer 'hasError', so the next
  // reader leaves the running request alone.
  const hasFailed = () => get(toLoadable(getRollingDiscountStatusSelector)).state === 'hasError';
  if (!isOfToday || (isOccasion && hasFailed())) set(lastFetchedAtom, updateToNow());
});

function useRenewWhenBack(): void {
  const renew = useSetAtom(renewAtom);
  const attempt = useRetryCount();
  const last = useRef(attempt);
  useEffect(() => {
    // On mounting, the ref equals `attempt`, so this passes false and a failed load isn't repeated
    // just because another component appears. When the count goes from 0 to 1 it passes true, and
    // the ref then moves to 1.
    renew(last.current !== attempt);
    last.current = attempt;
  }, [attempt, renew]);
}

export function useRollingDiscountStatus(rollingDiscountType: RollingDiscountType) {
  useRenewWhenBack();
  const rollingDiscountStatusLoadable = useLoadable(getRollingDiscountStatusSelector);
  return useMemo(() => {
    const { state } = rollingDiscountStatusLoadable;
    // Undefined while loading, after a failure, and when the list lacks this discount. The
    // loadable tells these cases apart.
    const rollingDiscountStatus =
      state === 'hasValue'
        ? rollingDiscountStatusLoadable.contents.find(({ discountType }) => discountType === rollingDiscountType)
        : undefined;
    // A discount with 0 trips is in the list but doesn't count as being in session; one with 6
    // trips does.
    const hasRollingDiscountInSession =
      rollingDiscountStatus !== undefined && rollingDiscountStatus.numberOfTrips !== 0;
    return { rollingDiscountStatusLoadable, rollingDiscountStatus, hasRollingDiscountInSession };
  }, [rollingDiscountStatusLoadable, rollingDiscountType]);
}

/**
 * The results get names of their own, so that a component can spread this hook and
 * `useSkyssDiscountStatus` into one object without a clash.
 */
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

/** Skips the reload within five seconds of the last one, unless forced. */
export function useReloadRollingDiscountStatus(isForced = false): () => void {
  const setLastFetched = useSetAtom(lastFetchedAtom);
  // The state initializer runs once, so callers get the same function on every render and can list
  // it as a dependency. It keeps the `isForced` of the first render.
  const [reload] = useState(() => () => {
    if (isForced) setLastFetched(updateToNow());
    else setLastFetched((last) => updateToNowIfMoreThanXUnitOfTimePassedSinceLastFetched(last, 'seconds', 5));
  });
  return reload;
}
