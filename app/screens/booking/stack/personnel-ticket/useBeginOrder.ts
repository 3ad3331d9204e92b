/*
 * Turns the offers priced on the chosen contracts into an order and opens the next step. The
 * returned function stores the offers, clears older choices, creates the order and only then
 * navigates. With something to choose it goes to group selection; otherwise the next step is
 * worked out from the order just made.
 */
import { useStore } from 'jotai';
import { BookingStackRoute } from '../../../../core/navigation/routes/BookingStackRoute';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useIsAppRegionSweden } from '../../../../core/texts/appRegionState';
import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import { useTravelPlannerPassengers } from '../../../../travel/passengers/planner-passengers/useTravelPlannerPassengers';
import { hasOnlyOneChoiceForAllLegsOnOffer } from '../../bookingLabels';
import { useShowOrderCreationFailure } from '../../useShowOrderCreationFailure';
import { nextStepAfterAddons } from '../addons/nextStepAfterAddons';
import { bookingStackTexts } from '../bookingStackTexts';
import { useAccommodationState } from '../state/accommodationState';
import { useGroupState } from '../state/groupState';
import { useOffersState } from '../state/offersState';
import { getHeldOrder, orderStateAtom, useOrderState } from '../state/orderState';

/** Makes the order at the prices of the chosen contracts, and goes to the first step that has something to ask. */
export function useBeginOrder(hasOnlyOneChoiceForAllLegs: boolean) {
  const navigation = useNavigation();
  const store = useStore();
  const isSweden = useIsAppRegionSweden();
  const party = useTravelPlannerPassengers();
  const { initiateOffers } = useOffersState();
  const { initiateGroupsState, resetGroupState } = useGroupState();
  const { initiateOrder } = useOrderState();
  const { resetAccommodationState } = useAccommodationState();
  const showOrderCreationFailure = useShowOrderCreationFailure();

  const goForward = (offers: ItineraryOffer[], hasChoice: boolean) => {
    // Read from the store because the order was made after this render. With neither a choice nor
    // a held order, nothing is opened.
    const order = getHeldOrder(store.get(orderStateAtom));
    if (hasChoice) navigation.navigate(BookingStackRoute.GROUP_SELECTION, { isEmployeeTicket: true });
    else if (order) {
      const { route, params } = nextStepAfterAddons(order, offers, isSweden);
      navigation.navigate(route, params);
    }
  };
  return async (offers: ItineraryOffer[]) => {
    // One offer with a choice is enough, even if the route said that there was none.
    const hasChoice = !hasOnlyOneChoiceForAllLegs || !offers.every(hasOnlyOneChoiceForAllLegsOnOffer);
    initiateOffers(offers, party);
    // Earlier choices belonged to an order on another contract.
    resetGroupState();
    resetAccommodationState();
    try {
      // Has to come after resetGroupState, which would otherwise clear the new groups.
      if (hasChoice) initiateGroupsState(offers);
      // Stays put if initiateOrder gives nothing back, or if the traveller has left this step
      // while waiting.
      if ((await initiateOrder(offers)) && navigation.isFocused()) goForward(offers, hasChoice);
    } catch (error) {
      showOrderCreationFailure(error, offers, bookingStackTexts('create_order_error'));
    }
  };
}
