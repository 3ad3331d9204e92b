export const departureBoardRules = {
  /** How far back a traveller can look. */
  hoursBack: 24,
};
