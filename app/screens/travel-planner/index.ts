import { lazyScreen } from '../../core/navigation/lazyScreen';

export { ItineraryProvider } from './itinerary-context/ItineraryProvider';
export { roundTripItinerarySelectionsAtom } from './roundTripItinerarySelectionsAtom';
export { useTravelPlannerFrontSearchField } from './search-state/useTravelPlannerFrontSearchField';
export const TravelPlannerStack = lazyScreen(() => import('./TravelPlannerStack'), 'TravelPlannerStack');
