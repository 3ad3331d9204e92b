export const taxiRules = {
  /** Minutes. A taxi for later is ordered at least so long ahead, as `pickupTimeTexts` say, too. */
  minutesAhead: 60,
  /** The last day for which one can be ordered, counted from today. */
  daysAhead: 7,
  /** For how long the prices of the companies hold. */
  minutesWithPrice: 5,
  /** Letters. */
  longestMessage: 250,
  /** How much longer than expected a ride may take. */
  extraMinutesOfRide: 5,
  /** Minutes that a ride takes in the phone's calendar. */
  minutesInCalendar: 30,
  /** For so long after a ride the app asks how it was. */
  daysToRate: 2,
};
