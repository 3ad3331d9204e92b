import { lazyScreen } from '../../core/navigation/lazyScreen';

export const RepeatPurchaseScreen = lazyScreen(() => import('./RepeatPurchaseScreen'), 'RepeatPurchaseScreen');
