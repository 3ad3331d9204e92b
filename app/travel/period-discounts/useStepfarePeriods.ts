import { useCallback, useMemo } from 'react';
import useSWR, { useSWRConfig } from 'swr';
import { GlobalSWRKeys } from '../../core/remoteData/GlobalSWRKeys';
import { useUserId } from '../../core/session/userIdAtom';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import { useAppRegionContext } from '../../core/texts/appRegionState';
import { loadStepfarePeriods, type StepfareRegion, type StepfareStatus } from './stepfareApi';
import type { StepfarePeriod } from './stepfarePeriod';

/** The next traveller never sees the last one's. */
const getKey = (userId: string | null, status: StepfareStatus) =>
  userId ? ([GlobalSWRKeys.StepfarePeriods, status, userId] as const) : null;

function useLoadPeriods() {
  const { appRegion } = useAppRegionContext();
  return (status: StepfareStatus) => loadStepfarePeriods(appRegion.toUpperCase() as StepfareRegion, status);
}

const byCountedTrips = (one: StepfarePeriod, other: StepfarePeriod) =>
  other.countedTrips.length - one.countedTrips.length;

/** The traveller's periods, the most used first. A load that fails leaves those that are shown. */
export function useStepfarePeriods(status: StepfareStatus) {
  const load = useLoadPeriods();
  const { data, error, isLoading, mutate } = useSWR(getKey(useUserId(), status), () => load(status), {
    suspense: false,
    shouldRetryOnError: false,
  });
  const stepfarePeriods = useMemo(() => [...(data ?? [])].sort(byCountedTrips), [data]);
  const reloadPeriods = useCallback(() => mutate().catch(doNothingAndReturnUndefined), [mutate]);
  /** Shows a period as the backend has just told it, whether the list can be loaded now or not. */
  const updatePeriod = useCallback(
    (period: StepfarePeriod) =>
      mutate((periods) => periods?.map((one) => (one.id === period.id ? period : one))).catch(
        doNothingAndReturnUndefined,
      ),
    [mutate],
  );
  return {
    stepfarePeriods,
    reloadPeriods,
    updatePeriod,
    isStepfarePreiodsLoading: isLoading,
    hasErrorFetchingPeriods: error !== undefined,
  };
}

/** Loads the lists of both kinds anew, whether a screen shows them or not. */
export function useReloadStepfarePeriods() {
  const load = useLoadPeriods();
  const userId = useUserId();
  const { mutate } = useSWRConfig();
  return async (): Promise<void> => {
    const reload = (status: StepfareStatus) => {
      const key = getKey(userId, status);
      return key && mutate(key, load(status), { revalidate: false }).catch(doNothingAndReturnUndefined);
    };
    await Promise.all([reload('ACTIVE'), reload('EXPIRED')]);
  };
}
