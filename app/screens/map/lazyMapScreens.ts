import { lazyScreen } from '../../core/navigation/lazyScreen';

/** One file for all: what several files share would load when the app starts. */
const load = () => import('./itineraryMapScreens');

export const ItineraryLiveMap = lazyScreen(load, 'ItineraryLiveMap');
export const TripDetailsMapScreen = lazyScreen(load, 'TripDetailsMapScreen');
export const TravelplannerDetailsMap = lazyScreen(load, 'TravelplannerDetailsMap');
