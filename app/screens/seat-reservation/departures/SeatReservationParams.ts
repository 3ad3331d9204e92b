import type { SeatReservationData } from '../../../travel/seat-reservations/seatReservationData';
import type { Trip } from '../../../travel/trips/trip';

/** What whoever opens the departures hands over. */
export interface SeatReservationDeparturesParams {
  trip: Trip;
  /** Gets what is reserved with the ticket whenever it has been read anew. */
  updateReservationData: (data: SeatReservationData) => void;
  /** Cancels the seat on one leg, and tells by itself when that fails. */
  onCancelReservation: (journeyReservationId: number, legIdentifier: string) => Promise<void>;
}
