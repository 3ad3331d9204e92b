/** A station, as used by alerts and favourites. */
export interface StationRef {
  /** Id in the national stop register; empty if the station isn't in it. */
  code: string;
  name: string;
}

export interface StationRoute {
  from: StationRef;
  to: StationRef;
}
