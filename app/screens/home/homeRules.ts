/** So many departures of a favourite stand in a row; the planner shows the rest better. */
export const DEPARTURES_OF_FAVOURITE = 6;
/** A ticket keeps its card for so long after its end. */
export const HOURS_WITH_ENDED_TICKET = 2;
/** A season ticket keeps it for longer, to be renewed. */
export const DAYS_WITH_ENDED_SEASON_TICKET = 7;
