export const stopSearchRules = {
  /** Stops of each operator that are kept to be chosen again. */
  recentStopsOfOperator: 5,
};
