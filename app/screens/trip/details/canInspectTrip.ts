import moment from 'moment-timezone';
import { validAndUpcomingTicketsFilter } from '../../home/ticket-carousel/HomeScreenTicketsContainer';
import { canShowInspectionButtonForTrip } from '../../tickets/model/canShowInspectionButton';
import {
  shouldShowValidationButtonAfterTransfer,
  tripTicketsOnCurrentDevice,
} from '../../tickets/model/ticketsOnThisPhone';
import type { Trip } from '../../tickets/model/trip';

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
