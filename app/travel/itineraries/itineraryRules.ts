export const itineraryRules = {
  /** A journey is marked as the cheapest or fastest if it beats all others by so much: in øre, öre or cents, and in minutes. */
  leastPriceDifference: { NOK: 1000, SEK: 1000, EUR: 100 },
  leastMinutesSaved: 2,
  /** Departures that are nearer tell the minutes until then, later ones the time. */
  minutesToCountDown: 10,
  /** The line of a longer journey ends with so many vehicles. */
  vehiclesInLine: 2,
};
