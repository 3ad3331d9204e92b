export const bookingRules = {
  /** On the operator's buses, a younger child needs a child seat. */
  yearsWithChildSeat: 11,
  /** A summary that was left open for longer asks once more whether its order still stands. */
  minutesReserved: 5,
};
