import { useMemo, useState } from 'react';
import { useScreenData } from '../../core/remoteData/useScreenData';
import { fetchStationsList } from './fetchStationsList';
import type { SearchStation } from './SearchStation';

/** Milliseconds. The list is long and rarely changes, so it is loaded once for several searches. */
const KEPT_FOR = 60 * 60_000;
let kept: { stations: SearchStation[]; loadedAt: number } | undefined;

async function getStations(): Promise<SearchStation[]> {
  if (!kept || Date.now() - kept.loadedAt > KEPT_FOR) {
    kept = { stations: await fetchStationsList(), loadedAt: Date.now() };
  }
  return kept.stations;
}

/** The stations that have departures. After a failure they are loaded again with the next attempt. */
export function useStations() {
  const [request, load] = useScreenData(getStations);
  const hasFailed = request.type === 'error';
  const [hadFailed, setHadFailed] = useState(false);
  if (request.type !== 'loading' && hadFailed !== hasFailed) setHadFailed(hasFailed);
  const all = request.type === 'success' ? request.body : undefined;
  const stations = useMemo(() => all?.filter(({ nsrCode }) => nsrCode), [all]);
  return { stations, hasFailed: hasFailed || hadFailed, isRetrying: !hasFailed && hadFailed, load };
}
