import { openTab } from '../../../core/navigation/openTab';
import { HomeScreenStackRoute } from '../../../core/navigation/routes/HomeScreenStackRoute';
import { TabNavigatorRoute } from '../../../core/navigation/routes/TabNavigatorRoute';
import type { Navigation } from '../../../core/navigation/useNavigation';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { showPaidFlexTicketAtHome } from '../../../travel/trips/after-purchase/showPaidFlexTicketAtHome';

/** A flex ticket isn't a trip, but has its own card on the home screen. */
export const useAfterFlexTicketPayment = () => ({ performAfterPaymentTasks });

async function performAfterPaymentTasks(
  navigation: Navigation,
  onClose?: () => void,
  bookingDetails?: BookingDetails,
): Promise<void> {
  if (bookingDetails) await showPaidFlexTicketAtHome(bookingDetails.id);
  onClose?.();
  openTab(navigation, TabNavigatorRoute.HOME_SCREEN_STACK, HomeScreenStackRoute.HOME_SCREEN);
}
