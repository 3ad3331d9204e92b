export const updatePromptRules = {
  /** An offer isn't repeated sooner. */
  daysBetweenOffers: 3,
};
