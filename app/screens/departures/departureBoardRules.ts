/** How far back a traveller can look. */
export const HOURS_BACK = 24;
