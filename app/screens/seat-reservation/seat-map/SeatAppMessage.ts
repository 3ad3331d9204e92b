export interface SeatAppSeat {
  carNumber: number;
  seatNumber: number;
  carType: string;
  compartmentNumber: number;
}

/** What the train map posts. */
export interface SeatAppMessage {
  /** Anything but true is a failure. */
  ok?: boolean;
  error?: unknown;
  /** The traveller has pressed a seat; false when the choice is confirmed. Without it the message is about no seat. */
  seatUpdate?: boolean;
  selectedSeats?: SeatAppSeat[];
}

interface BusSeatAppSeat {
  seatNumber: string | number;
  seatLetter?: string;
  /** In øre. */
  price?: { value: number };
}

/** What the bus map posts. */
export interface BusSeatAppMessage {
  type: 'UPDATE-SEAT' | 'SUCCESS' | 'BACK' | 'CLOSE' | 'ERROR' | (string & {});
  seats?: BusSeatAppSeat[];
}
