interface Departing {
  departureTime: string;
}

/** The earliest first. The backend writes all of these times alike. */
export function sortByDepartureTime(one: Departing, other: Departing): number {
  if (one.departureTime === other.departureTime) return 0;
  return one.departureTime < other.departureTime ? -1 : 1;
}
