/** An offer isn't repeated sooner. */
export const DAYS_BETWEEN_OFFERS = 3;
