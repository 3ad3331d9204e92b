interface Departing {
  departureTime: string;
}

/** Earliest first. The backend formats these times alike, so they can be compared as text. */
export function sortByDepartureTime(one: Departing, other: Departing): number {
  if (one.departureTime === other.departureTime) return 0;
  return one.departureTime < other.departureTime ? -1 : 1;
}
