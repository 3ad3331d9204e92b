export const placeRules = {
  /** Minimum number of letters before any place field shows suggestions. */
  lettersUntilSuggestions: 2,
  /** How many recent places are kept. */
  recentPlaces: 5,
  /** How many recent searches are kept, each from one place to another. */
  recentSearches: 3,
};
