import { reloadWidgets } from '../../../core/device/hostBridge';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { openTab } from '../../../core/navigation/openTab';
import { HomeScreenStackRoute } from '../../../core/navigation/routes/HomeScreenStackRoute';
import { TabNavigatorRoute } from '../../../core/navigation/routes/TabNavigatorRoute';
import type { Navigation } from '../../../core/navigation/useNavigation';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import type { BookingDetails } from '../../orders/orderRecords';
import { isSeasonTicketBookingDetails } from '../../orders/segments';
import { useAddExpressPurchaseZoneTicket } from '../../recent-purchases/expressPurchaseZoneTickets';
import { useAddExpressPurchaseSeasonTicket } from '../../recent-purchases/purchasedSeasonTickets';
import { useForceReloadActiveTripsRemotely } from '../trips-state/activeTrips';
import { awaitTicket } from './awaitedTickets';
import { getRelatedIdsInTime } from './showPaidOrderAtHome';
import { useAddLastPurchasedTripTask } from './tripPlaceholder';

async function logFailure(task?: () => unknown): Promise<void> {
  try {
    await task?.();
  } catch (error) {
    remoteLogger.error(LogSource.APP_GENERAL, 'performAfterPaymentTasks failed', error);
  }
}

/** What every payment ends in: a placeholder for the coming ticket, and the home screen, whatever else fails. */
export function useAfterPaymentTasks() {
  const addLastPurchasedTrip = useAddLastPurchasedTripTask();
  const forceReloadActiveTrips = useForceReloadActiveTripsRemotely();
  const { addExpressPurchaseZoneTicket } = useAddExpressPurchaseZoneTicket();
  const { addExpressPurchaseSeasonTicket } = useAddExpressPurchaseSeasonTicket();
  return {
    async performAfterPaymentTasks(
      navigation: Navigation,
      onDone?: () => void,
      bookingDetails?: BookingDetails,
    ): Promise<void> {
      await logFailure(async () => {
        forceReloadActiveTrips();
        if (!bookingDetails) return;
        awaitTicket(bookingDetails.id);
        addExpressPurchaseZoneTicket(bookingDetails);
        const relatedIds = await getRelatedIdsInTime(bookingDetails.id);
        addLastPurchasedTrip({ paidOrderId: bookingDetails.id, dinteroOrderId: bookingDetails.id, ...relatedIds });
        if (isSeasonTicketBookingDetails(bookingDetails)) reloadWidgets().catch(doNothingAndReturnUndefined);
        addExpressPurchaseSeasonTicket(bookingDetails, relatedIds?.enturId);
      });
      await logFailure(onDone);
      openTab(navigation, TabNavigatorRoute.HOME_SCREEN_STACK, HomeScreenStackRoute.HOME_SCREEN);
    },
  };
}
