import { StackActions } from '@react-navigation/native';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { useOneAtATime } from '../../../core/lifecycle/useOneAtATime';
import type { NavigatedFrom } from '../../../core/navigation/NavigatedFrom';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { TravelPlannerStackRoute } from '../../../core/navigation/routes/TravelPlannerStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import type { ItineraryOffer } from '../../../travel/offers/ItineraryOffer';
import { useUpdateRoundTripItineraries } from '../../../travel/search/roundTripSelections';
import type { RoundTripDirection } from '../../../travel/search/useOpenItinerary';

const analyticsEvents = createAnalyticsEvents('TP_ITINERARY_CHOSEN_FOR_PURCHASE', 'TP_CONTINUE_BUTTON_PRESSED');

export interface PurchaseStart {
  itinerary: ItineraryV2;
  offer: ItineraryOffer;
  roundTripDirection?: RoundTripDirection;
  navigatedFrom?: NavigatedFrom | undefined;
}

/** Continues from a journey, either to the search for the return journey or to `buy`. */
export function useBuyOrSearchReturn(
  { itinerary, roundTripDirection, navigatedFrom }: PurchaseStart,
  buy: () => Promise<void>,
): () => Promise<void> {
  const navigation = useNavigation();
  const storeChoice = useUpdateRoundTripItineraries(itinerary);
  const { run } = useOneAtATime();

  const searchReturn = (returnQuery: Extract<RoundTripDirection, { type: 'outward' }>['returnQuery']) =>
    navigation.dispatch(
      StackActions.push(MainAppRoute.TRAVEL_PLANNER_STACK, {
        screen: TravelPlannerStackRoute.TRAVEL_PLANNER_SEARCH,
        params: {
          predefinedSearchQuery: returnQuery,
          shouldAutoOpenSearchSettings: false,
          fromHomeScreen: false,
          fromFavoritesScreen: false,
        },
      }),
    );

  const start = async () => {
    if (roundTripDirection) storeChoice();
    if (roundTripDirection?.type === 'outward') {
      searchReturn(roundTripDirection.returnQuery);
      return;
    }
    analyticsEvents.TP_ITINERARY_CHOSEN_FOR_PURCHASE();
    analyticsEvents.TP_CONTINUE_BUTTON_PRESSED({ origin: navigatedFrom ?? 'itinerary-details' });
    await buy();
  };
  return () => run(start);
}
