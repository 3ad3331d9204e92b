import moment from 'moment-timezone';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { RenewTicketStackRoute } from '../../../core/navigation/routes/RenewTicketStackRoute';
import type { Navigation } from '../../../core/navigation/useNavigation';
import { awaitOrder } from '../../period-products/awaitOrder';
import { orderSeasonTicketAgain } from '../../period-products/orderSeasonTicketAgain';
import { DistributionSource } from '../../sale-systems/DistributionSource';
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
    const params = {
      order: await awaitOrder(orderSeasonTicketAgain(orderIdFromSaleSystem, moment(latestValidTo), source)),
      orderIdFromSaleSystem,
      saleSystem: source,
      validToDateOfPreviousSeasonTicket: latestValidTo,
      isRenewalViaPush: false,
    };
    if (!navigation.isFocused()) return; // the traveller has gone elsewhere meanwhile
    navigation.navigate(MainAppRoute.RENEW_TICKET_STACK, {
      screen: RenewTicketStackRoute.RENEW_SEASON_TICKET_SCREEN,
      params,
    });
  } catch (error) {
    if (navigation.isFocused()) alertFailedRenewal(error);
  } finally {
    setIsBusy(false);
  }
}
