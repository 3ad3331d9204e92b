export const seatReservationRules = {
  /** Days in advance that seats can be reserved, until the backend has sent the number. */
  daysAhead: 7,
  /** The number of journeys per day that can have a seat: there and back. */
  seatsADay: 2,
};
