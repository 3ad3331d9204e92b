export const surveyRules = {
  /** How long the survey stays hidden after it was closed. */
  monthsWithoutCSAT: 11,
};
