import {
  shouldShowValidationButtonAfterTransfer,
  tripTicketsOnCurrentDevice,
} from '../../../travel/trips/ticketsOnThisPhone';
import type { Trip } from '../../../travel/trips/trip';

/**
 * Whether the details of an active trip lead to its code. They do at any time: where a phone's clock is wrong, this is the
 * only way to a ticket that holds. The code's own screen tells from when it does.
 */
export const canInspectTrip = (trip: Trip): boolean =>
  shouldShowValidationButtonAfterTransfer(trip) && tripTicketsOnCurrentDevice(trip);
