/** What a traveller has bought is offered again: zone tickets for some days after their start, season tickets after their end. */
export const recentPurchaseRules = {
  daysWithZoneTicket: 30,
  shownZoneTickets: 5,

  daysWithSeasonTicket: 60,
  shownSeasonTickets: 3,
  keptSeasonTickets: 10,

  /** Of each traveller. */
  keptJourneys: 4,
  /** Whoever buys a journey so often in Norway will buy it again. */
  buysOfHabit: 3,
};
