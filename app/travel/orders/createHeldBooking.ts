import { trackLatestRequest } from '../../core/lifecycle/latestRequest';
import { type BookingState, hasBookingDetails, isLoading } from './bookingState';
import { deleteUnpaidOrder } from './keptOrders';
import { changeOrder, queueOrderRequest } from './orderQueue';
import type { BookingDetails } from './orderRecords';
import { requestOrder } from './requestOrder';

export type Running = 'getting-updated-booking' | 'updating-booking';
export type Call = (orderId: string) => Promise<BookingDetails>;

const SENDERS = { 'getting-updated-booking': queueOrderRequest, 'updating-booking': changeOrder };

/** The order of one purchase. Answers for another order, or after the traveller has left, are ignored. */
export function createHeldBooking(onChange: (state: BookingState) => void) {
  let state: BookingState = { type: 'not-asked' };
  let isOpen = false;
  const latestRequest = trackLatestRequest();

  const setState = (next: BookingState) => {
    state = next;
    onChange(next);
  };
  const get = () => (isOpen && hasBookingDetails(state) ? state.bookingDetails : undefined);
  /** Deletes an unpaid order, and ignores answers that are still on their way. */
  const leave = (): void => {
    const booking = get();
    isOpen = false;
    if (booking) deleteUnpaidOrder(booking.id);
  };

  return {
    /** Undefined once the traveller has left. */
    get,
    leave,
    hold(bookingDetails: BookingDetails): void {
      if (get()?.id !== bookingDetails.id) leave();
      isOpen = true;
      latestRequest.end();
      setState({ type: 'success', bookingDetails });
    },
    /** Clears the order when the traveller signs out. */
    forget(): void {
      isOpen = false;
      setState({ type: 'not-asked' });
    },
    /** Sends a request that answers with the updated order. Rejects if the request fails. */
    async run(type: Running, call: Call): Promise<BookingDetails | undefined> {
      const booking = get();
      if (!booking) return undefined;
      const isHeld = () => get()?.id === booking.id;
      const isNewest = latestRequest.begin();
      setState({ type, bookingDetails: booking });
      try {
        const bookingDetails = await requestOrder(booking.id, SENDERS[type], () => call(booking.id));
        if (!isHeld()) return undefined;
        // After a long wait, a newer request may have been answered first.
        const isWaiting = !isNewest() && isLoading(state);
        // There is no answer if the order turned out to be paid, as nothing was sent.
        setState({ type: isWaiting ? type : 'success', bookingDetails: bookingDetails ?? get() ?? booking });
        return bookingDetails;
      } catch (error) {
        if (!isHeld()) return undefined;
        if (isNewest()) setState({ type: `${type}-failed`, bookingDetails: get() ?? booking, error });
        throw error;
      }
    },
  };
}
