export const SeasonTicketTrainSwedenStackRoute = {
  SEARCH_SCREEN: 'SeasonTicketTrainSwedenSearchScreen',
  ORDER_SUMMARY_SCREEN: 'SeasonTicketTrainSwedenOrderSummaryScreen',
  CONTACT_INFO_SCREEN: 'SeasonTicketTrainSwedenContactInfoScreen',
} as const;

export type SeasonTicketTrainSwedenStackRoute =
  (typeof SeasonTicketTrainSwedenStackRoute)[keyof typeof SeasonTicketTrainSwedenStackRoute];
