import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import type { BookingState } from './bookingState';
import { areAddonsOnOrder, isPlaceOnOrder, isTicketOnOrder } from './choicesOnOrder';
import { type Call, createHeldBooking, type Running } from './createHeldBooking';
import { hasUnrefusedPayment } from './keptOrders';
import {
  bookItinerary,
  changeAccommodationV2,
  changePriceConfiguration,
  getBookingDetails,
  type SelectedAccommodationOption,
  setTravellerInformation,
  updateAddonOnLeg,
} from './orderApi';
import { isChangeOutcomeUnclear } from './orderQueue';
import type { BookingDetails, TravellerToSave } from './orderRecords';

interface Listeners {
  onChange: (state: BookingState) => void;
  /** Called when a change fails, unless the error is thrown to the caller. */
  onFailure: (error: unknown, orderId: string) => void;
}

interface Checks {
  /** Whether the order holds the change. Asked when the answer to the change was lost. */
  isDone?: (now: BookingDetails) => boolean;
  /**
   * Whether the traveller still waits for the change. Otherwise its failure isn't shown, and the change resolves with the
   * order as it is.
   */
  isWanted?: () => boolean;
}

/**
 * Holds one order and changes it. Each change resolves with the changed order, or with undefined if it failed or the
 * traveller has left the purchase.
 */
export function createBookingOperations({ onChange, onFailure }: Listeners) {
  const held = createHeldBooking(onChange);
  /** The latest press on a ticket of each segment and on a place of each leg: only its failure is shown. */
  const newestPresses = new Map<string, object>();
  /** Returns a check whether the press is still the latest one for this choice. */
  const notePress = (choice: string) => {
    const own = {};
    newestPresses.set(choice, own);
    return () => newestPresses.get(choice) === own;
  };

  const runAndTell = async (
    type: Running,
    call: Call,
    { isDone, isWanted = () => true }: Checks = {},
  ): Promise<BookingDetails | undefined> => {
    const orderId = held.get()?.id ?? '';
    try {
      return await held.run(type, call);
    } catch (error) {
      if (isDone && isChangeOutcomeUnclear(error)) {
        const now = await held.run('getting-updated-booking', getBookingDetails).catch(doNothingAndReturnUndefined);
        if (now && isDone(now)) return now;
      }
      if (!isWanted()) return held.get();
      onFailure(error, orderId);
      return undefined;
    }
  };

  return {
    initiateBookingContext: held.hold,
    leaveBooking: held.leave,
    forgetBooking: held.forget,
    /**
     * Call this before opening a seat map, which changes the order by itself. If that isn't allowed, the traveller is
     * told why.
     */
    async mayChangeBooking(): Promise<boolean> {
      const booking = held.get();
      if (!booking) return false;
      if (!hasUnrefusedPayment(booking.id)) return true;
      return (await runAndTell('updating-booking', async () => held.get() ?? booking)) !== undefined;
    },
    getBookingDetails: () => runAndTell('getting-updated-booking', getBookingDetails),
    /** Reserves everything in the order. */
    bookItinerary: () => runAndTell('getting-updated-booking', bookItinerary),
    /** Rejects on failure, because its screen shows a message of its own. */
    setTravellerInformation: (travellers: TravellerToSave[]) =>
      held.run('getting-updated-booking', (id) => setTravellerInformation(id, travellers)),
    changePriceConfiguration: (segmentId: string, newPriceConfiguration: { id: string }) =>
      runAndTell('updating-booking', (id) => changePriceConfiguration(id, segmentId, newPriceConfiguration), {
        isDone: (now) => isTicketOnOrder(now, [newPriceConfiguration.id]),
        isWanted: notePress(`ticket ${segmentId}`),
      }),
    changeAccommodation: (
      segmentId: string,
      legId: string,
      accommodationType: string,
      options?: SelectedAccommodationOption[],
      compartments?: number,
    ) =>
      runAndTell(
        'updating-booking',
        (id) => changeAccommodationV2(id, segmentId, legId, accommodationType, options, compartments),
        {
          isDone: (now) => isPlaceOnOrder(now, legId, { accommodationType, options, compartments }),
          isWanted: notePress(`place ${legId}`),
        },
      ),
    updateLegAddons: (segmentId: string, legId: string, addons: Parameters<typeof updateAddonOnLeg>[3]) =>
      runAndTell('updating-booking', (id) => updateAddonOnLeg(id, segmentId, legId, addons), {
        isDone: (now) => areAddonsOnOrder(now, legId, addons),
      }),
  };
}

export type BookingOperations = ReturnType<typeof createBookingOperations>;
