/** Storage keys that several features use. */
export const AsyncStorageKeys = {
  PurchasedSeasonTickets: 'purchased-season-tickets',
  ExpressPurchaseZoneTickets: 'express-purchase-zone-tickets',
  ExpressPurchaseLadderfareOrders: 'express-purchase-ladderfare-orders',
  RebuySingleTicket: 'rebuy-single-ticket',
  FeatureFlags: 'feature-flags',
} as const;

/**
 * The union of the stored strings, such as 'feature-flags', not of the member names. It shares the
 * object's name.
 */
export type AsyncStorageKeys = (typeof AsyncStorageKeys)[keyof typeof AsyncStorageKeys];
