import { lazyScreen } from '../../core/navigation/lazyScreen';

const load = () => import('./bookingStacks');

export const BookingStack = lazyScreen(load, 'BookingStack');
export const MultiModalBookingStack = lazyScreen(load, 'MultiModalBookingStack');
