export const TaxiStackRoute = {
  TAXI_SELECTION_SCREEN: 'TaxiSelectionScreen',
  TAXI_OFFERS_SCREEN: 'TaxiOffersScreen',
  TAXI_CONFIRMATION: 'TaxiConfirmationScreen',
  TAXI_VIPPS_PAYMENT_LOADING: 'TaxiVippsPaymentLoadingScreen',
  TAXI_VIPPS_PAYMENT_SUCCESS: 'TaxiVippsPaymentSuccessScreen',
  TAXI_VIPPS_PAYMENT_CANCELLED: 'TaxiVippsPaymentCancelledScreen',
  TAXI_VIPPS_PAYMENT_ERROR: 'TaxiVippsPaymentErrorScreen',
  TAXI_TRACKING: 'TaxiTrackingScreen',
  TAXI_ONBOARDING: 'TaxiOnboarding',
  TAXI_ERROR_SCREEN: 'TaxiNotValidVersionScreen',
  TAXI_SUMMARY_SCREEN: 'TaxiSummaryScreen',
  TAXI_ADDRESS_SELECTION_SCREEN: 'TaxiAddressSelectionScreen',
} as const;

export type TaxiStackRoute = (typeof TaxiStackRoute)[keyof typeof TaxiStackRoute];
