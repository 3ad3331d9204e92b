import type { BookingDetails } from '../../travel/orders/orderRecords';
import type { DistributionSource } from '../../travel/sale-systems/DistributionSource';

export const RepeatPurchaseType = { ZONE_TICKET: 'ZONE_TICKET', SEASON_TICKET: 'SEASON_TICKET' } as const;

export type RepeatPurchaseType = (typeof RepeatPurchaseType)[keyof typeof RepeatPurchaseType];

/** What the screen is opened with. */
export interface RepeatPurchaseParams {
  /** The new order. */
  bookingDetails: BookingDetails;
  type: RepeatPurchaseType;
  /** Of season tickets: the order of the earlier purchase, in its sales system. */
  enturOrderId?: string;
  saleSystem: DistributionSource;
  /** Where the purchase began, for the log. */
  openedFrom: 'season' | 'zone' | 'reis' | 'skyss';
}
