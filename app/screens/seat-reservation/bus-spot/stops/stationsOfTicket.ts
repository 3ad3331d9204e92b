import type { SpotReservationStation } from '../SpotReservationStation';

/** Which list of stops is open. */
export type StationSelectionMode = 'DEPARTURE' | 'ARRIVAL' | 'NONE';

/** The stops between which a traveller wants to go. */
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
 * What a field offers: every journey runs from one of the ticket's zones to the other. A stop of both zones counts as one
 * of the first. Neither the field's own stop nor that of the other field is offered.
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
