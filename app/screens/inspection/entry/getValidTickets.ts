import type { Loadable } from '../../../core/state/useLoadable';
import { canShowInspectionButtonForTrip } from '../../tickets/model/canShowInspectionButton';
import type { TicketsAndTrips } from '../../tickets/model/ticketListItem';
import type { Trip } from '../../tickets/model/trip';

/** What may be shown to an inspector right now. */
export const getValidTickets = (activeTrips: Loadable<TicketsAndTrips>): Trip[] =>
  activeTrips.state === 'hasValue' ? activeTrips.contents.trips.filter(canShowInspectionButtonForTrip) : [];
