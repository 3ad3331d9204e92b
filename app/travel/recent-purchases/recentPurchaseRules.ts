// What a traveller has bought is offered again: zone tickets for some days after their start, season tickets after their end.

export const DAYS_WITH_ZONE_TICKET = 30;
export const SHOWN_ZONE_TICKETS = 5;

export const DAYS_WITH_SEASON_TICKET = 60;
export const SHOWN_SEASON_TICKETS = 3;
export const KEPT_SEASON_TICKETS = 10;

/** Of each traveller. */
export const KEPT_JOURNEYS = 4;
/** Whoever buys a journey so often in Norway will buy it again. */
export const BUYS_OF_A_HABIT = 3;
