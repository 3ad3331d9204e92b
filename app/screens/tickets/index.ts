import { lazyScreen } from '../../core/navigation/lazyScreen';

export const TicketsStack = lazyScreen(() => import('./TicketsStack'), 'TicketsStack');
