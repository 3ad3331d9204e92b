export const travelPlannerRules = {
  /** A search that finds fewer journeys looks for later ones by itself. */
  fewestJourneys: 3,
  /** Who comes back to the list after so long wants the next departures instead of those that have left. */
  minutesUntilNextDepartures: 10,
  /** Other departures of a ride that stand below it; a list of its own holds the rest. */
  departuresToChangeTo: 4,
  /** Longer journeys tell what they emit. */
  kilometresWithoutEmissions: 150,
  /** A journey to have at hand goes so long after its arrival. */
  minutesWithEndedBookmark: 30,
  /** At night, up to 05:59, a taxi stands among the journeys when none leaves soon. */
  lastHourOfNight: 5,
  minutesToWaitAtNight: 60,
};
