export const MultiModalBookingStackRoute = {
  PRICE_CONFIGURATION: 'PriceConfigurationScreen',
  ORDER_SUMMARY: 'MultiModalOrderSummaryScreen',
  CONTACT_INFORMATION: 'MultiModalContactInformationScreen',
  FLEX_RIDE_RECEIPT: 'FlexRideReceiptScreen',
  PERSONNEL_TICKET: 'PersonnelTicketScreen',
  LADDERFARE_OVERVIEW: 'LadderfareOverview',
} as const;

export type MultiModalBookingStackRoute =
  (typeof MultiModalBookingStackRoute)[keyof typeof MultiModalBookingStackRoute];
