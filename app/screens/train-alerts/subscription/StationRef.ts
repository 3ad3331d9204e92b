/** A station as alerts and favourites name it. */
export interface StationRef {
  /** In the national stop-place registry; empty when the station has none there. */
  code: string;
  name: string;
}

export interface StationRoute {
  from: StationRef;
  to: StationRef;
}
