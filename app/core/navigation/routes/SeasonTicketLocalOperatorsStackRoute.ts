export const SeasonTicketLocalOperatorsStackRoute = {
  SEARCH_SCREEN: 'SeasonTicketLocalOperatorsSearchScreen',
  ORDER_SUMMARY_SCREEN: 'ScreenSeasonTicketLocalOperatorsOrderSummary',
} as const;

export type SeasonTicketLocalOperatorsStackRoute =
  (typeof SeasonTicketLocalOperatorsStackRoute)[keyof typeof SeasonTicketLocalOperatorsStackRoute];
