export const travelPlannerRules = {
  /** If a search finds fewer journeys, the app fetches later ones by itself. */
  fewestJourneys: 3,
  /** Returning to the list after this time loads the next departures, in place of those that have left. */
  minutesUntilNextDepartures: 10,
  /** Other departures shown below a leg. The rest are in a separate list. */
  departuresToChangeTo: 4,
  /** Emissions are shown only for longer journeys. */
  kilometresWithoutEmissions: 150,
  /** A bookmarked journey is dropped this long after its arrival. */
  minutesWithEndedBookmark: 30,
  /** Until 05:59, a taxi is suggested among the journeys if none leaves soon. */
  lastHourOfNight: 5,
  minutesToWaitAtNight: 60,
};
