/** Stops of each operator that are kept to be chosen again. */
export const RECENT_STOPS_OF_OPERATOR = 5;
