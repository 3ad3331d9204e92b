export const homeRules = {
  /** Hours at which the greeting changes. */
  morningFrom: 4,
  afternoonFrom: 12,
  eveningFrom: 18,
  /** So many departures of a favourite stand in a row; the planner shows the rest better. */
  departuresOfFavourite: 6,
  /** A ticket keeps its card for so long after its end. */
  hoursWithEndedTicket: 2,
  /** A season ticket keeps it for longer, to be renewed. */
  daysWithEndedSeasonTicket: 7,
};
