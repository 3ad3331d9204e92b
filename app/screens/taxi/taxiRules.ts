/** Minutes. A taxi for later is ordered at least so long ahead, as `pickupTimeTexts` say, too. */
export const TAXI_MINUTES_AHEAD = 60;
/** The last day for which one can be ordered, counted from today. */
export const TAXI_DAYS_AHEAD = 7;
/** For how long the prices of the companies hold. */
export const TAXI_PRICE_MINUTES = 5;
/** Letters. */
export const LONGEST_MESSAGE_TO_DRIVER = 250;
/** How much longer than expected a ride may take. */
export const EXTRA_MINUTES_OF_RIDE = 5;
/** Minutes that a ride takes in the phone's calendar. */
export const CALENDAR_MINUTES_OF_RIDE = 30;
/** For so long after a ride the app asks how it was. */
export const DAYS_TO_RATE_RIDE = 2;
