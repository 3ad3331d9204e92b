export const taxiTripRules = {
  /** A taxi's card disappears this long after the pickup time, in case nobody has ended the ride. */
  hoursAfterPickup: 5,
};
