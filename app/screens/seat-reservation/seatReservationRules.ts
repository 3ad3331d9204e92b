export const seatReservationRules = {
  /** How far ahead seats can be reserved, until the backend has told it. */
  daysAhead: 7,
  /** Journeys of a day that can have a seat: there and back. */
  seatsADay: 2,
};
