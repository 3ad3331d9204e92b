import { lazyScreen } from '../../core/navigation/lazyScreen';

export { getStoreName } from './getStoreName';
export { useAppRating } from './useAppRating';
export const AppRatingScreen = lazyScreen(() => import('./AppRatingScreen'), 'AppRatingScreen');
