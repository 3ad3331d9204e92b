import { baseFetch } from '../../../../core/http/baseFetch';
import { endpoints } from '../../../../core/http/itineraryEndpoints';
import { type SpotReservationStation, StationListDecoder } from '../SpotReservationStation';

/** Stops of every kind. */
export async function fetchSpotReservationStations(): Promise<SpotReservationStation[]> {
  const answer = await baseFetch(endpoints.stationList(), { method: 'GET', headers: { Accept: 'application/json' } });
  return StationListDecoder.decodeToPromise(answer);
}
