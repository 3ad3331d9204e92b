export const taxiRules = {
  /** Minutes between order and pickup, at least. `pickupTimeTexts` mention the same number. */
  minutesAhead: 60,
  /** How many days ahead a taxi can be ordered. */
  daysAhead: 7,
  /** How long offers are valid. */
  minutesWithPrice: 5,
  /** Characters in a message to the driver. */
  longestMessage: 250,
  /** Added to the estimated duration to give a range. */
  extraMinutesOfRide: 5,
  /** Length of the ride's calendar event. */
  minutesInCalendar: 30,
  /** How long after a ride the app asks for a rating. */
  daysToRate: 2,
};
