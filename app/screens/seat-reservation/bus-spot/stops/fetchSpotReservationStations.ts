import { baseFetch } from '../../../../core/http/baseFetch';
import { endpoints } from '../../../../core/http/itineraryEndpoints';
import { type SpotReservationStation, SpotStationListDecoder } from '../SpotReservationStation';

/** Also includes stations for trains. */
export async function fetchSpotReservationStations(): Promise<SpotReservationStation[]> {
  const answer = await baseFetch(endpoints.stationList(), { method: 'GET', headers: { Accept: 'application/json' } });
  return SpotStationListDecoder.decodeToPromise(answer);
}
