import { lazyScreen } from '../../core/navigation/lazyScreen';

export { ItineraryProvider } from '../../travel/search/itinerary-context/ItineraryProvider';
export { roundTripItinerarySelectionsAtom } from '../../travel/search/roundTripItinerarySelectionsAtom';
export { useTravelPlannerFrontSearchField } from '../../travel/search/useTravelPlannerFrontSearchField';
export const TravelPlannerStack = lazyScreen(() => import('./TravelPlannerStack'), 'TravelPlannerStack');
