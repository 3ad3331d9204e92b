import type { Moment } from 'moment-timezone';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { TaxiStackRoute } from '../../../core/navigation/routes/TaxiStackRoute';
import type { Navigation } from '../../../core/navigation/useNavigation';
import type { TaxiRoute } from '../TaxiAddress';

/** Opens a booked trip, or else the order of a new one. */
export function navigateToTaxi(
  navigation: Navigation,
  _flag: false,
  _isLoggedIn: boolean,
  tripId?: string,
  route?: TaxiRoute,
  pickupTime?: Moment,
): void {
  const target = tripId
    ? { screen: TaxiStackRoute.TAXI_SUMMARY_SCREEN, params: { tripId } }
    : { screen: TaxiStackRoute.TAXI_SELECTION_SCREEN, params: { route, pickupTime } };
  navigation.navigate(MainAppRoute.TAXI_STACK, target);
}
