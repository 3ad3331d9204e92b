import { Fragment } from 'react';
import { notBuilt } from '../../components/notBuilt';

export const MultiModalBookingStack = notBuilt('MultiModalBookingStack');
export const BookingStack = notBuilt('BookingStack');
/** They pass their children through until there are offers and bookings to hold. */
export const ItineraryOfferProvider = Fragment;
export const BookingContextProvider = Fragment;
