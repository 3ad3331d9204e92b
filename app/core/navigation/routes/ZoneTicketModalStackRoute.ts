export const ZoneTicketModalStackRoute = {
  ZONE_TICKET_SCREEN: 'ZoneTicketScreen',
  SEND_TO_OTHERS_RECEIPT_SCREEN: 'SendToOthersReceiptScreen',
  DISCOUNT_AGREEMENTS_STACK: 'DiscountAgreementsStack',
} as const;

export type ZoneTicketModalStackRoute = (typeof ZoneTicketModalStackRoute)[keyof typeof ZoneTicketModalStackRoute];
