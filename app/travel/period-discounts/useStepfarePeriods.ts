import moment from 'moment-timezone';
import { useCallback, useMemo } from 'react';
import useSWR, { useSWRConfig } from 'swr';
import { useKeepFresh } from '../../core/lifecycle/useKeepFresh';
import { GlobalSWRKeys } from '../../core/remoteData/GlobalSWRKeys';
import { useUserId } from '../../core/session/userIdAtom';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import { useAppRegionContext } from '../../core/texts/appRegionState';
import { loadStepfarePeriods, type StepfareRegion, type StepfareStatus } from './stepfareApi';
import type { StepfarePeriod, StepfareTrip } from './stepfarePeriod';

const MINUTE = 60_000;

/** The cache key contains traveller and region, so that periods of another traveller or region are never shown. */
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

/** The traveller's periods, those with most trips first. If a reload fails, the known periods stay. */
export function useStepfarePeriods(status: StepfareStatus) {
  const { key, load } = useLists()(status);
  const { data, error, isLoading, mutate } = useSWR(key, load, {
    suspense: false,
    shouldRetryOnError: false,
  });
  const stepfarePeriods = useMemo(() => [...(data ?? [])].sort(byCountedTrips), [data]);
  const reloadPeriods = useCallback(() => mutate().catch(doNothingAndReturnUndefined), [mutate]);
  /** Replaces a period in the list by a newer version from the backend, without loading the list. */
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
    // Also true while a reload replaces the first load, when SWR knows neither data nor error.
    isStepfarePreiodsLoading: isLoading || (key !== null && data === undefined && error === undefined),
    hasErrorFetchingPeriods: error !== undefined,
  };
}

const hasArrived = ({ arrivalTime }: StepfareTrip) => moment(arrivalTime).isBefore();

/** The periods on an open screen. Reloads them when a trip has arrived, because it then counts. */
export function useFreshStepfarePeriods(status: StepfareStatus): StepfarePeriod[] {
  const { stepfarePeriods, reloadPeriods } = useStepfarePeriods(status);
  const isOutdated = () => stepfarePeriods.some(({ upcomingTrips }) => upcomingTrips.some(hasArrived));
  useKeepFresh(() => (isOutdated() ? reloadPeriods() : false), MINUTE);
  return stepfarePeriods;
}

/**
 * Reloads the active and the expired periods, even if no screen shows them. If that fails and a list has never been
 * loaded, the screen that shows it tries once more.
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
