/** How far ahead seats can be reserved, until the backend has told it. */
export const SEAT_DAYS_AHEAD = 7;
/** Journeys of a day that can have a seat: there and back. */
export const SEATS_A_DAY = 2;
