/**
 * Bought tickets are offered again: zone tickets for some days after their start, season tickets for some days after
 * their end.
 */
export const recentPurchaseRules = {
  daysWithZoneTicket: 30,
  shownZoneTickets: 5,

  daysWithSeasonTicket: 60,
  shownSeasonTickets: 3,
  keptSeasonTickets: 10,

  /** For each traveller. */
  keptJourneys: 4,
  /** After this many purchases in Norway a journey is expected to be bought again. */
  buysOfHabit: 3,
};
