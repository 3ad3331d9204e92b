export const RenewTicketStackRoute = {
  RENEW_TICKET_OLD_SCREEN: 'RenewTicketOldScreen',
  RENEW_SEASON_TICKET_SCREEN: 'RenewSeasonTicketScreen',
  LOADING_RENEW_SEASON_TICKET_SCREEN: 'LoadingRenewSeasonTicketScreen',
} as const;

export type RenewTicketStackRoute = (typeof RenewTicketStackRoute)[keyof typeof RenewTicketStackRoute];
