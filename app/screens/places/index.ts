import { lazyScreen } from '../../core/navigation/lazyScreen';

export const MyPlacesScreen = lazyScreen(() => import('./my-places/MyPlacesScreen'), 'MyPlacesScreen');
