export const stopSearchRules = {
  /** The number of recent stops that are stored for each operator. */
  recentStopsOfOperator: 5,
};
