import moment from 'moment-timezone';
import { awaitOrder } from '../../period-products/awaitOrder';
import { orderSeasonTicketAgain } from '../../period-products/orderSeasonTicketAgain';
import { DistributionSource } from '../../sale-systems/DistributionSource';
import type { Trip } from '../trip';

export type RenewedTrip = Pick<Trip, 'externalReferences' | 'latestValidTo'> &
  Partial<Pick<Trip, 'earliestValidFrom' | 'seasonAndZoneTicketInformation'>>;

/** Orders a season ticket again, starting when the old one ends. Returns the parameters for the order's screen. */
export async function orderRenewal(renewed: RenewedTrip, isRenewalViaPush: boolean) {
  const { externalReferences: [reference] = [], latestValidTo } = renewed;
  if (!reference?.id) throw new Error('Missing orderId');
  const { id: orderIdFromSaleSystem, source: saleSystem = DistributionSource.ENTUR } = reference;
  const order = await awaitOrder(orderSeasonTicketAgain(orderIdFromSaleSystem, moment(latestValidTo), saleSystem));
  return {
    order,
    renewed,
    orderIdFromSaleSystem,
    saleSystem,
    validToDateOfPreviousSeasonTicket: latestValidTo,
    isRenewalViaPush,
  };
}
