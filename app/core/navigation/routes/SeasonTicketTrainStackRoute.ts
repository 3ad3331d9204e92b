export const SeasonTicketTrainStackRoute = {
  SEARCH_SCREEN: 'SeasonTicketTrainSearchScreen',
  SUPPLEMENT_PRODUCTS_SCREEN: 'SeasonTicketTrainSupplementProductsScreen',
  ORDER_SUMMARY_SCREEN: 'SeasonTicketTrainOrderSummaryScreen',
} as const;

export type SeasonTicketTrainStackRoute =
  (typeof SeasonTicketTrainStackRoute)[keyof typeof SeasonTicketTrainStackRoute];
