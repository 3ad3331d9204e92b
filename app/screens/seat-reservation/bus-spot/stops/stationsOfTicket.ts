import type { SpotReservationStation } from '../SpotReservationStation';

/** Which list of stops is open. */
export type StationSelectionMode = 'DEPARTURE' | 'ARRIVAL' | 'NONE';

export interface StationPair {
  fromStation?: SpotReservationStation | undefined;
  toStation?: SpotReservationStation | undefined;
}

export const getStationForId = (stations: SpotReservationStation[], id: string) =>
  stations.find((station) => station.id === id);

export const getStationsForIds = (stations: SpotReservationStation[], ids: string[]): SpotReservationStation[] =>
  ids.flatMap((id) => getStationForId(stations, id) ?? []);

const isAmong = (stations: SpotReservationStation[], { id }: SpotReservationStation) =>
  getStationForId(stations, id) !== undefined;

/**
 * The stops that a field offers. Every journey runs from one of the ticket's zones to the other, and a stop in both
 * counts as one of the first. Stops that are already chosen are left out.
 */
export function getOfferedStations(
  firstZoneStations: SpotReservationStation[],
  secondZoneStations: SpotReservationStation[],
  own: SpotReservationStation | undefined,
  other: SpotReservationStation | undefined,
): SpotReservationStation[] {
  const all = [...firstZoneStations, ...secondZoneStations.filter((station) => !isAmong(firstZoneStations, station))];
  const oppositeOf = (station: SpotReservationStation) =>
    isAmong(firstZoneStations, station) ? secondZoneStations : firstZoneStations;
  return (other ? oppositeOf(other) : all).filter(({ id }) => id !== own?.id && id !== other?.id);
}
