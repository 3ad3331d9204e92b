import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { openTab } from '../../../core/navigation/openTab';
import { HomeScreenStackRoute } from '../../../core/navigation/routes/HomeScreenStackRoute';
import { TabNavigatorRoute } from '../../../core/navigation/routes/TabNavigatorRoute';
import type { Navigation } from '../../../core/navigation/useNavigation';
import { getRelatedIdsForBooking } from '../../orders/orderApi';
import type { BookingDetails } from '../../orders/orderRecords';
import { useForceReloadActiveTripsRemotely } from '../trips-state/activeTrips';
import { useAddLastPurchasedTripTask } from './tripPlaceholder';

/** Milliseconds. A traveller who has paid doesn't wait longer than this for an answer that only helps the placeholder. */
const PATIENCE = 3000;

const logFailure = (error: unknown) =>
  remoteLogger.error(LogSource.APP_GENERAL, 'performAfterPaymentTasks failed', error);

/** What every payment ends in: a placeholder for the coming ticket, and the home screen, whatever else fails. */
export function useAfterPaymentTasks() {
  const addLastPurchasedTrip = useAddLastPurchasedTripTask();
  const forceReloadActiveTrips = useForceReloadActiveTripsRemotely();
  return {
    async performAfterPaymentTasks(
      navigation: Navigation,
      onDone?: () => void,
      bookingDetails?: BookingDetails,
    ): Promise<void> {
      try {
        forceReloadActiveTrips();
        if (bookingDetails) {
          const relatedIds = await getRelatedIdsInTime(bookingDetails.id);
          addLastPurchasedTrip({ dinteroOrderId: bookingDetails.id, ...relatedIds });
        }
        onDone?.();
      } catch (error) {
        logFailure(error);
      }
      openTab(navigation, TabNavigatorRoute.HOME_SCREEN_STACK, HomeScreenStackRoute.HOME_SCREEN);
    },
  };
}

/** Nothing when they are lost or late: the ticket can be found by the order's own id, too. */
async function getRelatedIdsInTime(orderId: string) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const lateness = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), PATIENCE);
  });
  const relatedIds = getRelatedIdsForBooking(orderId).catch((error) => void logFailure(error));
  const found = await Promise.race([relatedIds, lateness]);
  clearTimeout(timer);
  return found;
}
