import { Fragment } from 'react';
import { notBuilt } from '../../components/notBuilt';

export { ItineraryOfferProvider } from './offers/ItineraryOfferProvider';
export const MultiModalBookingStack = notBuilt('MultiModalBookingStack');
export const BookingStack = notBuilt('BookingStack');
/** Passes its children through until there are bookings to hold. */
export const BookingContextProvider = Fragment;
