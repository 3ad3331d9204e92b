import { useStore } from 'jotai';
import { openTab } from '../../../core/navigation/openTab';
import { SearchAndBuyStackRoute } from '../../../core/navigation/routes/SearchAndBuyStackRoute';
import { TabNavigatorRoute } from '../../../core/navigation/routes/TabNavigatorRoute';
import { navigationToPreviousStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { markOrderDone } from '../../../travel/orders/keptOrders';
import { useAfterPaymentTasks } from '../../../travel/trips/after-purchase/useAfterPaymentTasks';
import { useResetSearch } from '../order-payment/useResetSearch';
import { getHeldOrder, orderStateAtom } from './state/orderState';

/** The ways out of a purchase. Leaving the stack also deletes an unpaid order and resets the choices. */
export function useExitBooking() {
  const navigation = useNavigation();
  const store = useStore();
  const resetSearch = useResetSearch();
  const { performAfterPaymentTasks } = useAfterPaymentTasks();

  return {
    /** Returns to the journey. */
    resetBooking: () => navigationToPreviousStack(navigation),
    /** Returns to an empty search. */
    exitBooking() {
      resetSearch();
      openTab(navigation, TabNavigatorRoute.SEARCH_AND_BUY_STACK, SearchAndBuyStackRoute.SEARCH_AND_BUY_SCREEN);
    },
    /** Returns home after a payment or a confirmed order. */
    async resetBookingAndNavigateToHome(onDone: () => void): Promise<void> {
      const order = getHeldOrder(store.get(orderStateAtom));
      if (order) markOrderDone(order.id); // orders that were found paid are still kept
      resetSearch();
      await performAfterPaymentTasks(navigation, onDone, order);
    },
  };
}
