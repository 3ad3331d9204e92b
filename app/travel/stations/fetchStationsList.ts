import { baseFetch } from '../../core/http/baseFetch';
import { endpoints } from '../../core/http/itineraryEndpoints';
import { type SearchStation, StationListDecoder } from './SearchStation';

/** All stations, for a search without further requests. */
export async function fetchStationsList(): Promise<SearchStation[]> {
  const answer = await baseFetch(endpoints.stationList(), { method: 'GET', headers: { Accept: 'application/json' } });
  return StationListDecoder.decodeToPromise(answer);
}
