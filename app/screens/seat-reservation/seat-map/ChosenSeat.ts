import type { BookedLeg } from '../../../travel/orders/journeyRecords';

/** A seat in the header of a seat map. */
export interface ChosenSeat {
  /** Seats without a number aren't shown. */
  seatNumber?: string | undefined;
  /** On trains. */
  carNumber?: number | string | undefined;
  /** On buses. */
  seatLetter?: string | undefined;
  /** The extra cost for the seat, in øre. */
  price?: number | undefined;
}

/** The seats that an order holds on a leg. Leaves out the bicycle spaces on trains. */
export const getBookedSeats = ({ seats }: Pick<BookedLeg, 'seats'>, isBus: boolean): ChosenSeat[] =>
  seats
    .filter(({ accommodationType }) => isBus || accommodationType !== 'BIKE')
    .map(({ price, seatNumber, carNumber }) => ({ price, seatNumber: seatNumber?.toString(), carNumber }));
