import { waitAtMost } from '../../../core/lifecycle/waitAtMost';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { getNsrCode } from '../../../travel/legs/getNsrCode';
import type { BookedLeg } from '../../../travel/orders/journeyRecords';
import { changeOrder } from '../../../travel/orders/orderQueue';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { getFromAndToStop } from '../../../travel/orders/segments';
import { reserveSeat_v2 } from '../../../travel/seat-reservations/seatReservationApi';
import type { SeatAppSeat } from '../seat-map/SeatAppMessage';

/** Milliseconds that the traveller waits. A reservation that is late still counts. */
const PATIENCE = 30_000;

/** The latest choice for each order and leg. */
const newestChoices = new Map<string, SeatAppSeat[]>();

/**
 * Reserves the seats of a leg. A request that timed out can still be carried out after a newer one. In that case, the
 * newest choice is sent again.
 */
export async function reserveSeats(
  { id }: Pick<BookingDetails, 'id'>,
  leg: Pick<BookedLeg, 'originalLeg' | 'selectedAccommodation'>,
  selectedSeats: SeatAppSeat[],
  onLateSuccess: () => Promise<void> | void,
): Promise<void> {
  const { from, to } = getFromAndToStop(leg);
  const [fromNsrCode, toNsrCode] = [from, to].map((stop) => getNsrCode(stop?.externalReferences));
  if (!fromNsrCode || !toNsrCode) throw new Error('The register has no code for a stop of the leg');
  const type = leg.selectedAccommodation?.accommodationType ?? 'UNKNOWN';
  const send = (chosen: SeatAppSeat[]) => {
    const seats = chosen.map(({ carNumber, seatNumber, carType, compartmentNumber }) => ({
      car: carNumber,
      seatNumber,
      carType,
      compartmentNumber,
    }));
    return changeOrder(id, () => reserveSeat_v2({ orderId: id, type, seats, fromNsrCode, toNsrCode }).then(() => true));
  };
  const key = `${id} ${fromNsrCode} ${toNsrCode}`;
  newestChoices.set(key, selectedSeats);
  const answered = send(selectedSeats);
  if (await waitAtMost(answered, PATIENCE)) return;

  const settle = async (isReserved?: boolean) => {
    if (!isReserved) return; // the traveller has left the purchase
    const newest = newestChoices.get(key) ?? selectedSeats;
    if (newest !== selectedSeats) await send(newest).catch(doNothingAndReturnUndefined);
    await onLateSuccess();
  };
  answered.then(settle).catch(doNothingAndReturnUndefined);
  throw new Error('The reservation takes too long');
}
