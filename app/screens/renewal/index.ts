import { lazyScreen } from '../../core/navigation/lazyScreen';

export const RenewTicketStack = lazyScreen(() => import('./RenewTicketStack'), 'RenewTicketStack');
