import type { Moment } from 'moment-timezone';
import { waitAtMost } from '../../core/lifecycle/waitAtMost';
import { MainAppRoute } from '../../core/navigation/routes/MainAppRoute';
import { TaxiStackRoute } from '../../core/navigation/routes/TaxiStackRoute';
import type { Navigation } from '../../core/navigation/useNavigation';
import { getHasSeenTaxiOnboarding } from './seenTaxiOnboarding';
import type { TaxiRoute } from './TaxiAddress';

/** Opens a booked trip, or the order form for a new one. On the first visit the introduction comes before the form. */
export async function navigateToTaxi(
  navigation: Navigation,
  _flag: false,
  _isLoggedIn: boolean,
  tripId?: string,
  route?: TaxiRoute,
  pickupTime?: Moment,
): Promise<void> {
  const open = (screen: TaxiStackRoute, params: object) =>
    navigation.navigate(MainAppRoute.TAXI_STACK, { screen, params });
  if (tripId) return open(TaxiStackRoute.TAXI_SUMMARY_SCREEN, { tripId });
  // A short limit, since the traveller has just pressed a button and is waiting.
  const hasSeen = (await waitAtMost(getHasSeenTaxiOnboarding(), 300)) ?? true;
  open(hasSeen ? TaxiStackRoute.TAXI_SELECTION_SCREEN : TaxiStackRoute.TAXI_ONBOARDING, { route, pickupTime });
}
