export const departureBoardRules = {
  /** How far back a traveller can look. */
  hoursBack: 24,
};

/** The nearest and the farthest look at the map of stops, in degrees. */
export const MAP_MIN_DELTA = 0.0011;
export const MAP_MAX_DELTA = 17.32;
/** What it begins with, and what it shows of where the traveller is. */
export const MAP_INITIAL_REGION_DELTA = 0.005;
export const MAP_CURRENT_POSITION_DELTA = 0.005;
