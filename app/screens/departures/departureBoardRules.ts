export const departureBoardRules = {
  /** How far back the board can start. */
  hoursBack: 24,
};

/** The closest and widest zoom of the stop map, in degrees. */
export const MAP_MIN_DELTA = 0.0011;
export const MAP_MAX_DELTA = 17.32;
/** The zoom at the start, and after centring on the traveller's position. */
export const MAP_INITIAL_REGION_DELTA = 0.005;
export const MAP_CURRENT_POSITION_DELTA = 0.005;
