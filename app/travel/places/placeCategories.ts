export const PlaceCategoryId = {
  PUBLIC_TRANSPORT: 'public-transport',
  RAILWAY_STATION: 'railway-station',
  BUS_STATION: 'bus-station',
  BUS_STOP: 'bus-stop',
  METRO_STATION: 'metro-station',
  AIRPORT: 'airport',
  TRAM: 'tram-station',
  HARBOUR_PORT: 'harbour-port',
  FERRY_STOP: 'ferry-stop',
  TAXI_STAND: 'taxi-stand',
  LIFT_STATION: 'lift-station',
  CITY_TOWN_VILLAGE: 'city-town-village',
} as const;

export type PlaceCategoryId = (typeof PlaceCategoryId)[keyof typeof PlaceCategoryId];

const RANKS: readonly string[] = [PlaceCategoryId.RAILWAY_STATION, PlaceCategoryId.PUBLIC_TRANSPORT];

/**
 * Compares by importance: railway stations, then other public transport. The first category after sorting is the main
 * one.
 */
export const sortCategories = (a: PlaceCategoryId, b: PlaceCategoryId) => getRank(a) - getRank(b);

function getRank(id: string): number {
  const rank = RANKS.indexOf(id);
  return rank < 0 ? RANKS.length : rank;
}
