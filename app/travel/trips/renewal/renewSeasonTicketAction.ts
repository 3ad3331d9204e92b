import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { RenewTicketStackRoute } from '../../../core/navigation/routes/RenewTicketStackRoute';
import type { Navigation } from '../../../core/navigation/useNavigation';
import { alertFailedRenewal } from './alertFailedRenewal';
import { orderRenewal, type RenewedTrip } from './orderRenewal';

/** Orders a season ticket again, starting when the old one ends, and opens the order. */
export async function renewSeasonTicketAction(
  trip: RenewedTrip,
  navigation: Navigation,
  setIsBusy: (isBusy: boolean) => void,
): Promise<void> {
  if (!trip.externalReferences?.length) return;
  setIsBusy(true);
  try {
    const params = await orderRenewal(trip, false);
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
