import { lazyScreen } from '../../core/navigation/lazyScreen';

export const ExtraZonesModalStack = lazyScreen(() => import('./ExtraZonesModalStack'), 'ExtraZonesModalStack');
