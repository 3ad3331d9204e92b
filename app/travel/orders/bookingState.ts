import type { BookingDetails } from './orderRecords';

interface Held {
  /** The backend's latest version of the order. */
  bookingDetails: BookingDetails;
}

/** The order of the older way of buying, and the request that is changing it. */
export type BookingState =
  | { type: 'not-asked' }
  | ({ type: 'success' } & Held)
  | ({ type: 'getting-updated-booking' | 'updating-booking' } & Held)
  | ({ type: 'getting-updated-booking-failed' | 'updating-booking-failed'; error: unknown } & Held);

export type BookingStateWithDetails = Exclude<BookingState, { type: 'not-asked' }>;

export const hasBookingDetails = (state: BookingState): state is BookingStateWithDetails => state.type !== 'not-asked';

export const hasMultiModalBookingDetails = (state: BookingState): state is BookingStateWithDetails =>
  hasBookingDetails(state) && state.bookingDetails.journeys.length > 0;

export const isLoading = ({ type }: BookingState): boolean =>
  type === 'getting-updated-booking' || type === 'updating-booking';

export const isError = ({ type }: BookingState): boolean =>
  type === 'getting-updated-booking-failed' || type === 'updating-booking-failed';
