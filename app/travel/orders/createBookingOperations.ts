import { createNewest } from '../../core/lifecycle/newest';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import { type BookingState, hasBookingDetails } from './bookingState';
import { deleteUnpaidOrder, hasOpenPayment } from './keptOrders';
import {
  bookItinerary,
  changeAccommodationV2,
  changePriceConfiguration,
  getBookingDetails,
  type SelectedAccommodationOption,
  setTravellerInformation,
  updateAddonOnLeg,
} from './orderApi';
import { callOrder, changeOrder, mayBeChanged } from './orderQueue';
import type { BookingDetails, TravellerToSave } from './orderRecords';

type Running = 'getting-updated-booking' | 'updating-booking';
type Call = (orderId: string) => Promise<BookingDetails>;

interface Listeners {
  onChange: (state: BookingState) => void;
  /** Gets what a change failed with, unless the caller gets it. */
  onFailure: (error: unknown, orderId: string) => void;
}

const SENDERS = { 'getting-updated-booking': callOrder, 'updating-booking': changeOrder };

/**
 * Holds one order and changes it. Each change resolves with the changed order, or with nothing when it failed or the
 * traveller has left.
 */
export function createBookingOperations({ onChange, onFailure }: Listeners) {
  let state: BookingState = { type: 'not-asked' };
  let isOpen = false;
  const newest = createNewest();

  const setState = (next: BookingState) => {
    state = next;
    onChange(next);
  };
  const getHeld = () => (hasBookingDetails(state) ? state.bookingDetails : undefined);

  const run = async (type: Running, call: Call): Promise<BookingDetails | undefined> => {
    const booking = getHeld();
    if (!booking || !isOpen) return undefined;
    const isHeld = () => isOpen && getHeld()?.id === booking.id;
    const isNewest = newest.begin();
    setState({ type, bookingDetails: booking });
    try {
      const bookingDetails = await SENDERS[type](booking.id, () => call(booking.id));
      if (!isHeld()) return undefined;
      // Nothing was sent for an order that turned out to be paid.
      setState({ type: isNewest() ? 'success' : type, bookingDetails: bookingDetails ?? getHeld() ?? booking });
      return bookingDetails;
    } catch (error) {
      if (!isHeld()) return undefined;
      const bookingDetails = getHeld() ?? booking;
      if (isNewest()) setState({ type: `${type}-failed`, bookingDetails, error });
      throw error;
    }
  };

  const runAndTell = async (type: Running, call: Call): Promise<BookingDetails | undefined> => {
    const orderId = getHeld()?.id ?? '';
    try {
      return await run(type, call);
    } catch (error) {
      onFailure(error, orderId);
      if (type === 'updating-booking' && mayBeChanged(error)) {
        void run('getting-updated-booking', getBookingDetails).catch(doNothingAndReturnUndefined);
      }
      return undefined;
    }
  };

  /** The traveller has left the purchase: an unpaid order is given back, and nobody waits for answers any more. */
  const leaveBooking = () => {
    const booking = getHeld();
    if (!isOpen || !booking) return;
    isOpen = false;
    deleteUnpaidOrder(booking.id);
  };

  return {
    initiateBookingContext(bookingDetails: BookingDetails): void {
      if (getHeld()?.id !== bookingDetails.id) leaveBooking();
      isOpen = true;
      newest.end();
      setState({ type: 'success', bookingDetails });
    },
    leaveBooking,
    /** For the next traveller. */
    forgetBooking(): void {
      isOpen = false;
      setState({ type: 'not-asked' });
    },
    /**
     * Before a seat map, which changes the order by itself. The traveller is told why not, and changes nothing else until that
     * is known.
     */
    async mayChangeBooking(): Promise<boolean> {
      const booking = getHeld();
      if (!isOpen || !booking) return false;
      if (!hasOpenPayment(booking.id)) return true;
      return (await runAndTell('updating-booking', async () => getHeld() ?? booking)) !== undefined;
    },
    getBookingDetails: () => runAndTell('getting-updated-booking', getBookingDetails),
    /** Reserves what the order holds. */
    bookItinerary: () => runAndTell('getting-updated-booking', bookItinerary),
    /** Rejects when it fails: its screen has a message of its own. */
    setTravellerInformation: (travellers: TravellerToSave[]) =>
      run('getting-updated-booking', (id) => setTravellerInformation(id, travellers)),
    changePriceConfiguration: (segmentId: string, newPriceConfiguration: object) =>
      runAndTell('updating-booking', (id) => changePriceConfiguration(id, segmentId, newPriceConfiguration)),
    changeAccommodation: (
      segmentId: string,
      legId: string,
      accommodationType: string,
      selectedOptions?: SelectedAccommodationOption[],
      numberOfSleepingCompartments?: number,
    ) =>
      runAndTell('updating-booking', (id) =>
        changeAccommodationV2(id, segmentId, legId, accommodationType, selectedOptions, numberOfSleepingCompartments),
      ),
    updateLegAddons: (segmentId: string, legId: string, addons: Parameters<typeof updateAddonOnLeg>[3]) =>
      runAndTell('updating-booking', (id) => updateAddonOnLeg(id, segmentId, legId, addons)),
  };
}

export type BookingOperations = ReturnType<typeof createBookingOperations>;
