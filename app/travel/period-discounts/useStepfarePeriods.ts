import { useCallback, useMemo } from 'react';
import useSWR, { useSWRConfig } from 'swr';
import { GlobalSWRKeys } from '../../core/remoteData/GlobalSWRKeys';
import { useUserId } from '../../core/session/userIdAtom';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import { useAppRegionContext } from '../../core/texts/appRegionState';
import { loadStepfarePeriods, type StepfareRegion, type StepfareStatus } from './stepfareApi';
import type { StepfarePeriod } from './stepfarePeriod';

/** The next traveller never sees the last one's, and neither region those of the other, which a phone may remember late. */
function useLists() {
  const userId = useUserId();
  const region = useAppRegionContext().appRegion.toUpperCase() as StepfareRegion;
  return (status: StepfareStatus) => ({
    key: userId ? ([GlobalSWRKeys.StepfarePeriods, status, userId, region] as const) : null,
    load: () => loadStepfarePeriods(region, status),
  });
}

const byCountedTrips = (one: StepfarePeriod, other: StepfarePeriod) =>
  other.countedTrips.length - one.countedTrips.length;

/** The traveller's periods, the most used first. A load that fails leaves those that are shown. */
export function useStepfarePeriods(status: StepfareStatus) {
  const { key, load } = useLists()(status);
  const { data, error, isLoading, mutate } = useSWR(key, load, {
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
    // While a reload is under way, the first answer doesn't count: not to know any isn't to know that there is none.
    isStepfarePreiodsLoading: isLoading || (key !== null && data === undefined && error === undefined),
    hasErrorFetchingPeriods: error !== undefined,
  };
}

/**
 * Loads the lists of both kinds anew, whether a screen shows them or not. When that fails, a list that has never come is
 * asked for once more by whoever shows it.
 */
export function useReloadStepfarePeriods() {
  const getList = useLists();
  const { mutate } = useSWRConfig();
  return async (): Promise<void> => {
    const reload = (status: StepfareStatus) => {
      const { key, load } = getList(status);
      const isMissing = (periods?: StepfarePeriod[]) => periods === undefined;
      return key && mutate(key, load(), { revalidate: isMissing }).catch(doNothingAndReturnUndefined);
    };
    await Promise.all([reload('ACTIVE'), reload('EXPIRED')]);
  };
}
