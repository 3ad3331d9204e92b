export interface SeatAppSeat {
  carNumber: number;
  seatNumber: number;
  carType: string;
  compartmentNumber: number;
}

/** A message from the seat map of a train. */
export interface SeatAppMessage {
  /** Anything but true is a failure. */
  ok?: boolean;
  error?: unknown;
  /** True when a seat is pressed, false when the choice is confirmed. Undefined in messages about other things. */
  seatUpdate?: boolean;
  selectedSeats?: SeatAppSeat[];
}

interface BusSeatAppSeat {
  seatNumber: string | number;
  seatLetter?: string;
  /** In øre. */
  price?: { value: number };
}

/** A message from the seat map of a bus. */
export interface BusSeatAppMessage {
  type: 'UPDATE-SEAT' | 'SUCCESS' | 'BACK' | 'CLOSE' | 'ERROR' | (string & {});
  seats?: BusSeatAppSeat[];
}
