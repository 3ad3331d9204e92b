export const paymentRules = {
  /** Whether "Save this card" is chosen beforehand. */
  isNewCardSaved: false,
};
