import { useSetAtom, useStore } from 'jotai';
import { RESET } from 'jotai/utils';
import { openTab } from '../../../core/navigation/openTab';
import { SearchAndBuyStackRoute } from '../../../core/navigation/routes/SearchAndBuyStackRoute';
import { TabNavigatorRoute } from '../../../core/navigation/routes/TabNavigatorRoute';
import { navigationToPreviousStack, tryToResetCurrentTabStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { settleOrder } from '../../../travel/orders/keptOrders';
import { useItineraries } from '../../../travel/search/itinerary-context/useItineraries';
import { searchQueryState } from '../../../travel/search/searchAtoms';
import { useTravelPlannerFrontSearchField } from '../../../travel/search/useTravelPlannerFrontSearchField';
import { useAfterPaymentTasks } from '../../../travel/trips/after-purchase/useAfterPaymentTasks';
import { runEach } from './order-summary/runEach';
import { getHeldOrder, orderStateAtom } from './state/orderState';

/** The ways out of a purchase. That its stack goes away is what deletes an unpaid order and forgets the choices. */
export function useExitBooking() {
  const navigation = useNavigation();
  const store = useStore();
  const { resetSearchField } = useTravelPlannerFrontSearchField();
  const { resetItineraries } = useItineraries();
  const resetSearchQuery = useSetAtom(searchQueryState);
  const { performAfterPaymentTasks } = useAfterPaymentTasks();

  const resetSearch = () =>
    runEach({
      tabStack: () => tryToResetCurrentTabStack(navigation),
      searchField: resetSearchField,
      searchQuery: () => resetSearchQuery(RESET),
      itineraries: resetItineraries,
    });

  return {
    /** Back to the journey. */
    resetBooking: () => navigationToPreviousStack(navigation),
    /** To an empty search. */
    exitBooking() {
      resetSearch();
      openTab(navigation, TabNavigatorRoute.SEARCH_AND_BUY_STACK, SearchAndBuyStackRoute.SEARCH_AND_BUY_SCREEN);
    },
    /** After a payment or a confirmed order. */
    async resetBookingAndNavigateToHome(onDone: () => void): Promise<void> {
      const order = getHeldOrder(store.get(orderStateAtom));
      if (order) settleOrder(order.id);
      resetSearch();
      await performAfterPaymentTasks(navigation, onDone, order);
    },
  };
}
