import { lazyScreen } from '../../core/navigation/lazyScreen';

export const DeveloperStack = lazyScreen(() => import('./DeveloperStack'), 'DeveloperStack');
