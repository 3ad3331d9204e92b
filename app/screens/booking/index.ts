import { Fragment } from 'react';
import { notBuilt } from '../../components/notBuilt';
import { lazyScreen } from '../../core/navigation/lazyScreen';

export const BookingStack = lazyScreen(() => import('./stack/BookingStack'), 'BookingStack');
export const MultiModalBookingStack = notBuilt('MultiModalBookingStack');
/** Passes its children through until there are bookings to hold. */
export const BookingContextProvider = Fragment;
