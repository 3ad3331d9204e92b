export const itineraryRules = {
  /** The cheapest or fastest journey must beat all others by this much: in øre, öre or cents, and in minutes. */
  leastPriceDifference: { NOK: 1000, SEK: 1000, EUR: 100 },
  leastMinutesSaved: 2,
  /** Nearer departures show the minutes left, later ones the time. */
  minutesToCountDown: 10,
  /** The row of a longer journey shows only this many vehicles. */
  vehiclesInLine: 2,
};
