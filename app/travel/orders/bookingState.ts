import type { BookingDetails } from './orderRecords';

interface Held {
  /** As the backend last answered it. */
  bookingDetails: BookingDetails;
}

/** The one order of the older way of buying, and what is being done to it. */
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
