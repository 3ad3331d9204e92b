export const bookingRules = {
  /** On the operator's buses, a younger child needs a child seat. */
  yearsWithChildSeat: 11,
  /** After this many minutes, an open summary reserves its order again before the payment. */
  minutesReserved: 5,
};
