import type { BookingDetails } from '../../travel/orders/orderRecords';
import type { DistributionSource } from '../../travel/sale-systems/DistributionSource';

export const RepeatPurchaseType = { ZONE_TICKET: 'ZONE_TICKET', SEASON_TICKET: 'SEASON_TICKET' } as const;

export type RepeatPurchaseType = (typeof RepeatPurchaseType)[keyof typeof RepeatPurchaseType];

export interface RepeatPurchaseParams {
  /** The new order. */
  bookingDetails: BookingDetails;
  type: RepeatPurchaseType;
  /** Only for season tickets: the ID of the earlier order in its sales system. */
  enturOrderId?: string;
  saleSystem: DistributionSource;
  /** Where the purchase began, for the log. */
  openedFrom: 'season' | 'zone' | 'reis' | 'skyss';
}
