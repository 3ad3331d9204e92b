import { StackActions } from '@react-navigation/native';
import moment from 'moment-timezone';
import { showAlert } from '../../components/dialogs/useAlertState';
import { LogSource } from '../../core/logging/LogSource';
import { remoteLogger } from '../../core/logging/remoteLogger';
import { openTab } from '../../core/navigation/openTab';
import { HomeScreenStackRoute } from '../../core/navigation/routes/HomeScreenStackRoute';
import { RenewTicketStackRoute } from '../../core/navigation/routes/RenewTicketStackRoute';
import { TabNavigatorRoute } from '../../core/navigation/routes/TabNavigatorRoute';
import type { Navigation } from '../../core/navigation/useNavigation';
import { awaitOrder } from '../../travel/period-products/awaitOrder';
import { orderSeasonTicketAgain } from '../../travel/period-products/orderSeasonTicketAgain';
import { DistributionSource } from '../../travel/sale-systems/DistributionSource';
import type { Trip } from '../../travel/trips/trip';
import type { RenewSeasonTicketParams } from './RenewSeasonTicketScreen';
import { renewTicketTexts as text } from './renewTicketTexts';

type RenewedTrip = Pick<Trip, 'externalReferences' | 'latestValidTo'>;

async function orderRenewal({ externalReferences = [], latestValidTo }: RenewedTrip): Promise<RenewSeasonTicketParams> {
  const failure = 'Failed to renew season ticket from push message action because trip';
  const [reference] = externalReferences;
  if (!reference) throw new Error(`${failure} has no externalReferences`);
  const { id, source: saleSystem = DistributionSource.ENTUR } = reference;
  if (!id) throw new Error(`${failure} is missing enturOrderId`);
  const order = await awaitOrder(orderSeasonTicketAgain(id, moment(latestValidTo), saleSystem));
  return {
    ...{ order, orderIdFromSaleSystem: id, saleSystem },
    ...{ validToDateOfPreviousSeasonTicket: latestValidTo, isRenewalViaPush: true },
  };
}

export const navigateToHomeScreen = (navigation: Navigation): void =>
  openTab(navigation, TabNavigatorRoute.HOME_SCREEN_STACK, HomeScreenStackRoute.HOME_SCREEN);

/** Orders a season ticket once more and shows the order in place of the screen that waits for it. */
export async function getRenewedSeasonTicket(trip: RenewedTrip, navigation: Navigation): Promise<void> {
  try {
    const params = await orderRenewal(trip);
    if (navigation.isFocused()) {
      navigation.dispatch(StackActions.replace(RenewTicketStackRoute.RENEW_SEASON_TICKET_SCREEN, params));
    }
  } catch (error) {
    remoteLogger.error(LogSource.SEASON_TICKET, 'Renewing season ticket failed', error);
    if (!navigation.isFocused()) return;
    showAlert({
      title: text('error_from_push_renewal_title'),
      defaultText: text('error_from_push_renewal_message'),
      onClose: () => navigateToHomeScreen(navigation),
    });
  }
}
