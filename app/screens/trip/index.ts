import { lazyScreen } from '../../core/navigation/lazyScreen';

export const TripStack = lazyScreen(() => import('./TripStack'), 'TripStack');
