export const placeRules = {
  /** Letters from which on places are suggested, in every field for a place. */
  lettersUntilSuggestions: 2,
  /** Places that are kept to be chosen again. */
  recentPlaces: 5,
  /** The same for whole searches, from one place to another. */
  recentSearches: 3,
};
