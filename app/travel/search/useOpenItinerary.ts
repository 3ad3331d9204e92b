import { useAtomValue } from 'jotai';
import { useCallback, useMemo } from 'react';
import { createAnalyticsEvents } from '../../core/analytics/createAnalyticsEvents';
import { MainAppRoute } from '../../core/navigation/routes/MainAppRoute';
import { TravelPlannerStackRoute } from '../../core/navigation/routes/TravelPlannerStackRoute';
import { useNavigation } from '../../core/navigation/useNavigation';
import type { ItineraryV2 } from '../itineraries/itineraryV2';
import { isPublicTransportLeg } from '../legs/legPredicates';
import { isSingleTripType, type JourneyState } from './journeyState';
import { useIsSingleTripOrSelectingOutbound } from './roundTripSelections';
import { journeyStateAtom, promoCodeStateAtom } from './searchAtoms';
import type { SearchQuery } from './searchQuery';

const analyticsEvents = createAnalyticsEvents('TP_ITINERARY_CLICKED');

/** The direction of a round trip that the itinerary is for; undefined for a single trip. */
export type RoundTripDirection =
  { type: 'outward'; returnQuery: SearchQuery & { journeyState: JourneyState } } | { type: 'return' } | undefined;

function useRoundTripDirection(searchQuery: SearchQuery): RoundTripDirection {
  const journeyState = useAtomValue(journeyStateAtom);
  const promoCodeState = useAtomValue(promoCodeStateAtom);
  const isOutbound = useIsSingleTripOrSelectingOutbound();
  return useMemo(() => {
    if (isSingleTripType(journeyState)) return undefined;
    return isOutbound
      ? { type: 'outward', returnQuery: { ...searchQuery, journeyState, promoCodeState } }
      : { type: 'return' };
  }, [journeyState, isOutbound, searchQuery, promoCodeState]);
}

export function trackItineraryClicked({ legs }: ItineraryV2): void {
  const modes = legs.filter(isPublicTransportLeg).map(({ mode }) => mode);
  analyticsEvents.TP_ITINERARY_CLICKED({ publicTransportModalitiesSorted: modes.sort().join(', ') });
}

/** The returned function never changes, so that the cards don't re-render. */
export function useOpenItinerary(searchQuery: SearchQuery): (itinerary: ItineraryV2) => void {
  const navigation = useNavigation();
  const roundTripDirection = useRoundTripDirection(searchQuery);
  return useCallback(
    (itinerary) => {
      trackItineraryClicked(itinerary);
      navigation.navigate(MainAppRoute.TRAVEL_PLANNER_STACK, {
        screen: TravelPlannerStackRoute.TRAVEL_PLANNER_ITINERARY_DETAILS,
        params: { itinerary, roundTripDirection },
      });
    },
    [navigation, roundTripDirection],
  );
}
