/** How long a box that was closed stays away. */
export const MONTHS_WITHOUT_CSAT = 11;
