import { useEffect, useMemo } from 'react';
import { useAttempt } from '../../core/remoteData/failedReads';
import { useFetchRequest } from '../../core/remoteData/useFetchRequest';
import { fetchStationsList } from './fetchStationsList';

/** Those whose departures can be found. A failure is made up for at each occasion. */
export function useStations() {
  const [request, load] = useFetchRequest(fetchStationsList);
  const attempt = useAttempt();
  const hasFailed = request.type === 'error';
  // biome-ignore lint/correctness/useExhaustiveDependencies: a failure alone is no reason for another try
  useEffect(() => {
    if (hasFailed) load();
  }, [attempt]);
  const all = request.type === 'success' ? request.body : undefined;
  const stations = useMemo(() => all?.filter(({ nsrCode }) => nsrCode), [all]);
  return { stations, hasFailed, load };
}
