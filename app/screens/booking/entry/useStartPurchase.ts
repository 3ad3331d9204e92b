import { StackActions, useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { errorTxt } from '../../../components/dialogs/alertTexts';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import type { NavigatedFrom } from '../../../core/navigation/NavigatedFrom';
import { BookingStackRoute } from '../../../core/navigation/routes/BookingStackRoute';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { TravelPlannerStackRoute } from '../../../core/navigation/routes/TravelPlannerStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import type { ItineraryOffer } from '../../../travel/offers/ItineraryOffer';
import { useTravelPlannerPassengers } from '../../../travel/passengers/planner-passengers/useTravelPlannerPassengers';
import { useUpdateRoundTripItineraries } from '../../../travel/search/roundTripSelections';
import type { RoundTripDirection } from '../../../travel/search/useOpenItinerary';
import { useAccommodationState } from '../stack/state/accommodationState';
import { alterQueryToPreventOverlappingRoundTripJourneys } from '../stack/state/alterQueryToPreventOverlappingRoundTripJourneys';
import { useGroupState } from '../stack/state/groupState';
import { useOffersState } from '../stack/state/offersState';
import { useOrderState } from '../stack/state/orderState';
import { hasOnlyOneChoiceForAllLegsOnOffer, isPersonnelAndHasDiscount } from '../summary/itineraryTexts';
import { getBookableItineraryOffers, getItineraries, type SelectedOutbound } from './roundTripOffers';

const analyticsEvents = createAnalyticsEvents('TP_ITINERARY_CHOSEN_FOR_PURCHASE', 'TP_CONTINUE_BUTTON_PRESSED');

export interface Purchase {
  itinerary: ItineraryV2;
  offer: ItineraryOffer;
  roundTripDirection?: RoundTripDirection;
  navigatedFrom?: NavigatedFrom | undefined;
}

/** Goes on from a journey: to the search for the way back, or into the booking stack with a new order. */
export function useStartPurchase(
  { itinerary, offer, roundTripDirection, navigatedFrom }: Purchase,
  selectedOutbound?: SelectedOutbound,
): () => Promise<void> {
  const navigation = useNavigation();
  const { passengers } = useTravelPlannerPassengers();
  const storeChoice = useUpdateRoundTripItineraries(itinerary, offer);
  const { initiateOffers } = useOffersState();
  const { initiateGroupsState } = useGroupState();
  const { resetAccommodationState } = useAccommodationState();
  const { initiateOrder, abandonNewOrder } = useOrderState();
  const { showAlert } = useAlertState();
  const isStarting = useRef(false);
  // Whoever leaves while the order is being made doesn't want it.
  useFocusEffect(useCallback(() => abandonNewOrder, [abandonNewOrder]));

  const isReturn = roundTripDirection?.type === 'return';

  const buy = async () => {
    analyticsEvents.TP_ITINERARY_CHOSEN_FOR_PURCHASE();
    analyticsEvents.TP_CONTINUE_BUTTON_PRESSED({ origin: navigatedFrom ?? 'itinerary-details' });
    const offers = getBookableItineraryOffers(offer, selectedOutbound);
    if (isPersonnelAndHasDiscount(offer, passengers)) {
      const params = {
        itineraries: getItineraries(itinerary, isReturn, selectedOutbound),
        hasOnlyOneChoiceForAllLegs: hasOnlyOneChoiceForAllLegsOnOffer(offer),
      };
      navigation.navigate(MainAppRoute.BOOKING_STACK, { screen: BookingStackRoute.PERSONNEL_TICKET, params });
      return;
    }
    initiateOffers(offers);
    try {
      initiateGroupsState(offers); // fails where nothing is for sale: then there must be no order
      if (!(await initiateOrder(offers))) return;
      resetAccommodationState();
      navigation.navigate(MainAppRoute.BOOKING_STACK, { screen: BookingStackRoute.GROUP_SELECTION });
    } catch (error) {
      showAlert({ defaultText: errorTxt('create_order'), error });
    }
  };

  const searchReturn = (returnQuery: Extract<RoundTripDirection, { type: 'outward' }>['returnQuery']) =>
    navigation.dispatch(
      StackActions.push(MainAppRoute.TRAVEL_PLANNER_STACK, {
        screen: TravelPlannerStackRoute.TRAVEL_PLANNER_SEARCH,
        params: {
          predefinedSearchQuery: alterQueryToPreventOverlappingRoundTripJourneys(itinerary, returnQuery),
          shouldAutoOpenSearchSettings: false,
          fromHomeScreen: false,
          fromFavoritesScreen: false,
        },
      }),
    );

  return async () => {
    if (isStarting.current) return;
    if (roundTripDirection) storeChoice();
    if (roundTripDirection?.type === 'outward') {
      searchReturn(roundTripDirection.returnQuery);
      return;
    }
    isStarting.current = true;
    await buy();
    isStarting.current = false;
  };
}
