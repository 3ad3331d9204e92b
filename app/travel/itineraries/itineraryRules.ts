/** A journey is marked as the cheapest or fastest if it beats all others by so much: in øre, öre or cents, and in minutes. */
export const LEAST_PRICE_DIFFERENCE = { NOK: 1000, SEK: 1000, EUR: 100 };
export const LEAST_MINUTES_SAVED = 2;
/** Departures that are nearer tell the minutes until then, later ones the time. */
export const MINUTES_TO_COUNT_DOWN = 10;
/** The line of a longer journey ends with so many vehicles. */
export const VEHICLES_IN_A_LINE = 2;
