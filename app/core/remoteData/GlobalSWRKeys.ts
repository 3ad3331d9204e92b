/** Cache keys of fetched data that features share. */
export const GlobalSWRKeys = {
  Favorites: 'favorites',
  FavoritesTravelSearch: 'favorites-travel-search',
  PeriodSubscriptions: 'period-subscriptions',
  TaxiOffers: 'taxi-offers',
  TaxiTripSummary: 'taxi-trip-summary',
  TaxiPaymentStatus: 'taxi-payment-status',
  Coupons: 'Coupons',
  TrainGPS: 'traingps',
  DeviationSweden: 'deviationSE',
  StepfarePeriods: 'stepfare-periods',
  IdTicketToken: 'id-ticket-token',
  IdTicketRemoteTokens: 'id-ticket-remote-tokens',
} as const;

export type GlobalSWRKeys = (typeof GlobalSWRKeys)[keyof typeof GlobalSWRKeys];
