import { lazyScreen } from '../../core/navigation/lazyScreen';

export const HelpAndContactScreen = lazyScreen(() => import('./HelpAndContactScreen'), 'HelpAndContactScreen');
