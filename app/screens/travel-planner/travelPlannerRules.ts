/** A search that finds fewer journeys looks for later ones by itself. */
export const FEWEST_JOURNEYS = 3;
/** Who comes back to the list after so long wants the next departures instead of those that have left. */
export const MINUTES_UNTIL_NEXT_DEPARTURES = 10;
/** Other departures of a ride that stand below it; a list of its own holds the rest. */
export const DEPARTURES_TO_CHANGE_TO = 4;
/** Longer journeys tell what they emit. */
export const KILOMETRES_WITHOUT_EMISSIONS = 150;
/** A journey to have at hand goes so long after its arrival. */
export const MINUTES_WITH_ENDED_BOOKMARK = 30;
/** At night, up to 05:59, a taxi stands among the journeys when none leaves soon. */
export const LAST_HOUR_OF_NIGHT = 5;
export const MINUTES_TO_WAIT_AT_NIGHT = 60;
