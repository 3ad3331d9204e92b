import type { BookedLeg } from '../../../travel/orders/journeyRecords';

/** A seat as the header of a seat map shows it. */
export interface ChosenSeat {
  /** One without a number isn't shown. */
  seatNumber?: string | undefined;
  /** On trains. */
  carNumber?: number | string | undefined;
  /** On buses. */
  seatLetter?: string | undefined;
  /** What it costs beside the ticket, in øre. */
  price?: number | undefined;
}

/** The seats that an order holds on a leg. On trains, bicycles stand elsewhere. */
export const getBookedSeats = ({ seats }: Pick<BookedLeg, 'seats'>, isBus: boolean): ChosenSeat[] =>
  seats
    .filter(({ accommodationType }) => isBus || accommodationType !== 'BIKE')
    .map(({ price, seatNumber, carNumber }) => ({ price, seatNumber: seatNumber?.toString(), carNumber }));
