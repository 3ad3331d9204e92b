import type { Loadable } from '../../../core/state/useLoadable';
import { canShowInspectionButtonForTrip } from '../../../travel/trips/canShowInspectionButton';
import type { TicketsAndTrips } from '../../../travel/trips/ticketListItem';
import type { Trip } from '../../../travel/trips/trip';

/** What may be shown to an inspector right now. */
export const getValidTickets = (activeTrips: Loadable<TicketsAndTrips>): Trip[] =>
  activeTrips.state === 'hasValue' ? activeTrips.contents.trips.filter(canShowInspectionButtonForTrip) : [];
