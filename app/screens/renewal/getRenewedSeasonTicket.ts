import { StackActions } from '@react-navigation/native';
import { showAlert } from '../../components/dialogs/useAlertState';
import { LogSource } from '../../core/logging/LogSource';
import { remoteLogger } from '../../core/logging/remoteLogger';
import { openTab } from '../../core/navigation/openTab';
import { HomeScreenStackRoute } from '../../core/navigation/routes/HomeScreenStackRoute';
import { RenewTicketStackRoute } from '../../core/navigation/routes/RenewTicketStackRoute';
import { TabNavigatorRoute } from '../../core/navigation/routes/TabNavigatorRoute';
import type { Navigation } from '../../core/navigation/useNavigation';
import { orderRenewal, type RenewedTrip } from '../../travel/trips/renewal/orderRenewal';
import { renewTicketTexts as text } from './renewTicketTexts';

/** Throws if the trip doesn't contain its order's ID. */
function checkReference({ externalReferences: [reference] = [] }: RenewedTrip): void {
  const failure = 'Failed to renew season ticket from push message action because trip';
  if (!reference) throw new Error(`${failure} has no externalReferences`);
  if (!reference.id) throw new Error(`${failure} is missing enturOrderId`);
}

export const navigateToHomeScreen = (navigation: Navigation): void =>
  openTab(navigation, TabNavigatorRoute.HOME_SCREEN_STACK, HomeScreenStackRoute.HOME_SCREEN);

/** Orders a season ticket again. The order replaces the loading screen. */
export async function getRenewedSeasonTicket(trip: RenewedTrip, navigation: Navigation): Promise<void> {
  try {
    checkReference(trip);
    const params = await orderRenewal(trip, true);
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
