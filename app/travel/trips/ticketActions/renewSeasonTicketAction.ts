import moment from 'moment-timezone';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { RenewTicketStackRoute } from '../../../core/navigation/routes/RenewTicketStackRoute';
import { isToCome } from '../../../core/navigation/screensToCome';
import type { Navigation } from '../../../core/navigation/useNavigation';
import { getOrder } from '../../period-products/periodOrders';
import { renewSeasonTicket } from '../../period-products/seasonTicketApi';
import { DistributionSource } from '../DistributionSource';
import type { Trip } from '../trip';
import { alertFailedRenewal } from './alertFailedRenewal';

/** Orders a season ticket once more, from its end on, and opens that order. */
export async function renewSeasonTicketAction(
  { externalReferences: [reference] = [], latestValidTo }: Pick<Trip, 'externalReferences' | 'latestValidTo'>,
  navigation: Navigation,
  setIsBusy: (isBusy: boolean) => void,
): Promise<void> {
  if (!reference) return;
  setIsBusy(true);
  try {
    const { id: orderIdFromSaleSystem, source = DistributionSource.ENTUR } = reference;
    if (!orderIdFromSaleSystem) throw new Error('Missing orderId');
    if (isToCome('RenewTicketStack')) throw new Error('Nobody could pay the new order');
    const { id } = await renewSeasonTicket(orderIdFromSaleSystem, moment(latestValidTo), source);
    const params = {
      order: await getOrder(id),
      orderIdFromSaleSystem,
      validToDateOfPreviousSeasonTicket: latestValidTo,
      isRenewalViaPush: false,
    };
    navigation.navigate(MainAppRoute.RENEW_TICKET_STACK, {
      screen: RenewTicketStackRoute.RENEW_SEASON_TICKET_SCREEN,
      params,
    });
  } catch (error) {
    alertFailedRenewal(error);
  } finally {
    setIsBusy(false);
  }
}
