import { useMemo, useRef } from 'react';
import { useScreenData } from '../../core/remoteData/useScreenData';
import { fetchStationsList } from './fetchStationsList';
import type { SearchStation } from './SearchStation';

/** Milliseconds. The list is long and seldom changes: whoever adds one route after another loads it once. */
const KEPT_FOR = 60 * 60_000;
let kept: { stations: SearchStation[]; loadedAt: number } | undefined;

async function getStations(): Promise<SearchStation[]> {
  if (!kept || Date.now() - kept.loadedAt > KEPT_FOR) {
    kept = { stations: await fetchStationsList(), loadedAt: Date.now() };
  }
  return kept.stations;
}

/** Those whose departures can be found. A failure is made up for at each occasion. */
export function useStations() {
  const [request, load] = useScreenData(getStations);
  const hasFailed = request.type === 'error';
  const isRetrying = useRef(false);
  if (request.type !== 'loading') isRetrying.current = hasFailed;
  const all = request.type === 'success' ? request.body : undefined;
  const stations = useMemo(() => all?.filter(({ nsrCode }) => nsrCode), [all]);
  return { stations, hasFailed: hasFailed || isRetrying.current, isRetrying: !hasFailed && isRetrying.current, load };
}
