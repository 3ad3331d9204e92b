import { lazyScreen } from '../../core/navigation/lazyScreen';

export const HomeScreen = lazyScreen(() => import('./HomeScreen'), 'HomeScreen');
