/*
 * Puts the planner's stack behind a dynamic import.
 */
import { lazyScreen } from '../../core/navigation/lazyScreen';

export const TravelPlannerStack = lazyScreen(() => import('./TravelPlannerStack'), 'TravelPlannerStack');
