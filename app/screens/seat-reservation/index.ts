import { lazyScreen } from '../../core/navigation/lazyScreen';

export const SeatReservationStack = lazyScreen(() => import('./SeatReservationStack'), 'SeatReservationStack');
