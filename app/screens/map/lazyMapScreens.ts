import { lazyScreen } from '../../core/navigation/lazyScreen';

/** One bundle for all map screens, because code shared between bundles would load at start-up. */
const load = () => import('./itineraryMapScreens');

export const ItineraryLiveMap = lazyScreen(load, 'ItineraryLiveMap');
export const TripDetailsMapScreen = lazyScreen(load, 'TripDetailsMapScreen');
export const TravelplannerDetailsMap = lazyScreen(load, 'TravelplannerDetailsMap');
