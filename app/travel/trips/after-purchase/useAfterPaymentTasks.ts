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
import { getRelatedIdsInTime } from './relatedIds';
import { reloadAfterPurchase } from './reloadAfterPurchase';

async function logFailure(task?: () => unknown): Promise<void> {
  try {
    await task?.();
  } catch (error) {
    remoteLogger.error(LogSource.APP_GENERAL, 'performAfterPaymentTasks failed', error);
  }
}

/** Ends every payment on the home screen, with a placeholder for the new ticket, even if one of the tasks fails. */
export function useAfterPaymentTasks() {
  const { addExpressPurchaseZoneTicket } = useAddExpressPurchaseZoneTicket();
  const { addExpressPurchaseSeasonTicket } = useAddExpressPurchaseSeasonTicket();
  return {
    async performAfterPaymentTasks(
      navigation: Navigation,
      onDone?: () => void,
      bookingDetails?: BookingDetails,
    ): Promise<void> {
      await logFailure(async () => {
        reloadAfterPurchase();
        if (!bookingDetails) return;
        addExpressPurchaseZoneTicket(bookingDetails);
        const relatedIds = await getRelatedIdsInTime(bookingDetails.id);
        if (isSeasonTicketBookingDetails(bookingDetails)) reloadWidgets().catch(doNothingAndReturnUndefined);
        addExpressPurchaseSeasonTicket(bookingDetails, relatedIds?.enturId);
      });
      await logFailure(onDone);
      openTab(navigation, TabNavigatorRoute.HOME_SCREEN_STACK, HomeScreenStackRoute.HOME_SCREEN);
    },
  };
}
