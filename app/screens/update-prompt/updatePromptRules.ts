export const updatePromptRules = {
  /** Minimum number of days between two offers. */
  daysBetweenOffers: 3,
};
