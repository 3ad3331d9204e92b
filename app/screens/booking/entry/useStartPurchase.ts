import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { BookingStackRoute } from '../../../core/navigation/routes/BookingStackRoute';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { orderTexts } from '../../../travel/orders/orderTexts';
import { useTravelPlannerPassengers } from '../../../travel/passengers/planner-passengers/useTravelPlannerPassengers';
import { hasOnlyOneChoiceForAllLegsOnOffer, isPersonnelAndHasDiscount } from '../bookingLabels';
import { useAccommodationState } from '../stack/state/accommodationState';
import { useGroupState } from '../stack/state/groupState';
import { useOffersState } from '../stack/state/offersState';
import { useOrderState } from '../stack/state/orderState';
import { useShowOrderCreationFailure } from '../useShowOrderCreationFailure';
import { getBookableItineraryOffers, getItineraries, type SelectedOutbound } from './roundTripOffers';
import { type PurchaseStart, useBuyOrSearchReturn } from './useBuyOrSearchReturn';

/** Makes a new order for a journey and opens the booking stack. */
export function useStartPurchase(purchase: PurchaseStart, selectedOutbound?: SelectedOutbound): () => Promise<void> {
  const { itinerary, offer } = purchase;
  const navigation = useNavigation();
  const party = useTravelPlannerPassengers();
  const { initiateOffers } = useOffersState();
  const { initiateGroupsState } = useGroupState();
  const { resetAccommodationState } = useAccommodationState();
  const { initiateOrder, abandonNewOrder } = useOrderState();
  const showOrderCreationFailure = useShowOrderCreationFailure();
  // A traveller who leaves while the order is being made doesn't want it.
  useFocusEffect(useCallback(() => abandonNewOrder, [abandonNewOrder]));

  const buy = async () => {
    const offers = getBookableItineraryOffers(offer, selectedOutbound);
    if (offers.some((one) => isPersonnelAndHasDiscount(one, party.passengers))) {
      const params = {
        itineraries: getItineraries(itinerary, selectedOutbound),
        hasOnlyOneChoiceForAllLegs: offers.every(hasOnlyOneChoiceForAllLegsOnOffer),
      };
      navigation.navigate(MainAppRoute.BOOKING_STACK, { screen: BookingStackRoute.PERSONNEL_TICKET, params });
      return;
    }
    initiateOffers(offers, party);
    try {
      initiateGroupsState(offers); // throws if nothing is for sale, so it must come before the order is made
      if (!(await initiateOrder(offers))) return;
      resetAccommodationState();
      navigation.navigate(MainAppRoute.BOOKING_STACK, { screen: BookingStackRoute.GROUP_SELECTION });
    } catch (error) {
      showOrderCreationFailure(error, offers, orderTexts('create_order'));
    }
  };

  return useBuyOrSearchReturn(purchase, buy);
}
