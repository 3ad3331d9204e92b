/** The values are sent to the log. */
export const LogSource = {
  APP_SETUP: 'App oppstart',
  APP_GENERAL: 'App generelt',
  TIMER: 'Tidtakning',
  TRAVEL_PLANNER: 'Reisesøk',
  PLACE_SEARCH: 'Stedssøk',
  FAVORITES: 'Favoritter',
  PUSH: 'Pushmeldinger',
  DEVIATION: 'Deviation',
  ZONE_TICKET: 'Sonebillett',
  SEASON_TICKET: 'Periodebillett',
  SEASON_AND_ZONE_TICKET: 'Sone- og periodebillett',
  MULTIMODAL_TICKET: 'Enkeltbillett',
  FLEX_TICKET: 'Flexbillett',
  TICKETS: 'Billetter',
  PAYMENT: 'Betaling',
  PAYMENT_ADYEN: 'Betaling Adyen',
  TAXI: 'Taxi',
  VOVAV_REIS: 'Rurur uvaz',
  SKYSS_DISCOUNT: 'Skyss rabatt',
  LADDERFARE: 'Stepfare',
  ID_TICKET: 'ID-billett',
  LOYALTY_PROGRAM: 'Canopy',
  PROFILE: 'Brukerprofil',
  COMPENSATION_AND_DISCOUNT: 'Prisavslag',
} as const;

export type LogSource = (typeof LogSource)[keyof typeof LogSource];
