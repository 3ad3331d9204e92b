import { createNewest } from '../../core/lifecycle/newest';
import { type BookingState, hasBookingDetails } from './bookingState';
import { deleteUnpaidOrder } from './keptOrders';
import { callOrder, changeOrder } from './orderQueue';
import type { BookingDetails } from './orderRecords';

export type Running = 'getting-updated-booking' | 'updating-booking';
export type Call = (orderId: string) => Promise<BookingDetails>;

const SENDERS = { 'getting-updated-booking': callOrder, 'updating-booking': changeOrder };

/** The order of one purchase. Whatever comes for another one, or when the traveller has left, changes nothing. */
export function createHeldBooking(onChange: (state: BookingState) => void) {
  let state: BookingState = { type: 'not-asked' };
  let isOpen = false;
  const newest = createNewest();

  const setState = (next: BookingState) => {
    state = next;
    onChange(next);
  };
  const get = () => (isOpen && hasBookingDetails(state) ? state.bookingDetails : undefined);
  /** An unpaid order is given back, and nobody waits for answers any more. */
  const leave = (): void => {
    const booking = get();
    isOpen = false;
    if (booking) deleteUnpaidOrder(booking.id);
  };

  return {
    /** Nothing once the traveller has left. */
    get,
    leave,
    hold(bookingDetails: BookingDetails): void {
      if (get()?.id !== bookingDetails.id) leave();
      isOpen = true;
      newest.end();
      setState({ type: 'success', bookingDetails });
    },
    /** For the next traveller. */
    forget(): void {
      isOpen = false;
      setState({ type: 'not-asked' });
    },
    /** Sends a call that answers with the order as it is then. Rejects when it fails. */
    async run(type: Running, call: Call): Promise<BookingDetails | undefined> {
      const booking = get();
      if (!booking) return undefined;
      const isHeld = () => get()?.id === booking.id;
      const isNewest = newest.begin();
      setState({ type, bookingDetails: booking });
      try {
        const bookingDetails = await SENDERS[type](booking.id, () => call(booking.id));
        if (!isHeld()) return undefined;
        // Nothing was sent for an order that turned out to be paid.
        setState({ type: isNewest() ? 'success' : type, bookingDetails: bookingDetails ?? get() ?? booking });
        return bookingDetails;
      } catch (error) {
        if (!isHeld()) return undefined;
        if (isNewest()) setState({ type: `${type}-failed`, bookingDetails: get() ?? booking, error });
        throw error;
      }
    },
  };
}
