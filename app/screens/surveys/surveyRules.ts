export const surveyRules = {
  /** How long a box that was closed stays away. */
  monthsWithoutCSAT: 11,
};
