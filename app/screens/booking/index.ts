import { lazyScreen } from '../../core/navigation/lazyScreen';

export const BookingStack = lazyScreen(() => import('./stack/BookingStack'), 'BookingStack');
export const MultiModalBookingStack = lazyScreen(
  () => import('./multimodal/MultiModalBookingStack'),
  'MultiModalBookingStack',
);
