import { lazyScreen } from '../../core/navigation/lazyScreen';

export const MyPlacesScreen = lazyScreen(() => import('./myPlacesScreens'), 'MyPlacesScreen');
