export const SeasonTicketBusStackRoute = {
  SEARCH_SCREEN: 'SeasonTicketBusSearchScreen',
  ORDER_SUMMARY_SCREEN: 'SeasonTicketBusOrderSummaryScreen',
  CONTACT_INFO_SCREEN: 'SeasonTicketBusContactInformationScreen',
} as const;

export type SeasonTicketBusStackRoute = (typeof SeasonTicketBusStackRoute)[keyof typeof SeasonTicketBusStackRoute];
