import { lazyScreen } from '../../core/navigation/lazyScreen';

export { type PickupCodeParam, ReceiveTicketDrawer } from './receive/ReceiveTicketDrawer';

export const TicketsStack = lazyScreen(() => import('./TicketsStack'), 'TicketsStack');
