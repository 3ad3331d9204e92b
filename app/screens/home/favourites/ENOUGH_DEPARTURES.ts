/** So many stand in a row; the planner shows the rest better. */
export const ENOUGH_DEPARTURES = 6;
