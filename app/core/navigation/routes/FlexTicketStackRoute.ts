export const FlexTicketStackRoute = {
  SEARCH_SCREEN: 'FlexTicketSearchScreen',
  ORDER_SUMMARY_SCREEN: 'FlexTicketOrderSummaryScreen',
  CONTACT_INFO_SCREEN: 'FlexTicketContactInfoScreen',
} as const;

export type FlexTicketStackRoute = (typeof FlexTicketStackRoute)[keyof typeof FlexTicketStackRoute];
