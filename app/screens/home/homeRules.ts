export const homeRules = {
  /** Hours of the day at which the greeting changes. */
  morningFrom: 4,
  afternoonFrom: 12,
  eveningFrom: 18,
  /** Maximum number of departures in a favourite's row; the planner shows the rest. */
  departuresOfFavourite: 6,
  /** How long an ended ticket keeps its card. */
  hoursWithEndedTicket: 2,
  /** Season tickets keep their card longer, so that they can be renewed. */
  daysWithEndedSeasonTicket: 7,
};
