import moment from 'moment-timezone';
import { canShowInspectionButtonForTrip } from '../../../travel/trips/canShowInspectionButton';
import { validAndUpcomingTicketsFilter } from '../../../travel/trips/ticketCardLifetime';
import {
  shouldShowValidationButtonAfterTransfer,
  tripTicketsOnCurrentDevice,
} from '../../../travel/trips/ticketsOnThisPhone';
import type { Trip } from '../../../travel/trips/trip';

/**
 * Once a ticket can be shown, it can be for as long as the home screen has its card: on a late train the traveller sits
 * there for longer than the ticket says.
 */
export const canInspectTrip = (trip: Trip): boolean =>
  canShowInspectionButtonForTrip(trip) ||
  (moment(trip.earliestValidFrom).isBefore(moment()) &&
    validAndUpcomingTicketsFilter(trip) &&
    shouldShowValidationButtonAfterTransfer(trip) &&
    tripTicketsOnCurrentDevice(trip));
