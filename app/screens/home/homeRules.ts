export const homeRules = {
  /** So many departures of a favourite stand in a row; the planner shows the rest better. */
  departuresOfFavourite: 6,
  /** A ticket keeps its card for so long after its end. */
  hoursWithEndedTicket: 2,
  /** A season ticket keeps it for longer, to be renewed. */
  daysWithEndedSeasonTicket: 7,
};
