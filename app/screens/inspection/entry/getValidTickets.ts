import type { Loadable } from '../../../core/state/useLoadable';
import type { IdTicketContract } from '../../../travel/trips/id-tickets/idTicketContract';
import {
  canShowInspectionButtonForContract,
  canShowInspectionButtonForTicket,
  canShowInspectionButtonForTrip,
} from '../../../travel/trips/inspectionRules';
import type { Ticket } from '../../../travel/trips/olderTicket';
import type { TicketsAndTrips } from '../../../travel/trips/ticketListItem';
import type { Trip } from '../../../travel/trips/trip';

export type InspectableItem = Ticket | Trip | IdTicketContract;

/** The tickets that can be shown to an inspector now. */
export function getValidTickets(activeTrips: Loadable<TicketsAndTrips>): InspectableItem[] {
  if (activeTrips.state !== 'hasValue') return [];
  const { tickets, trips, contracts } = activeTrips.contents;
  return [
    ...tickets.filter(canShowInspectionButtonForTicket),
    ...trips.filter(canShowInspectionButtonForTrip),
    ...contracts.filter(canShowInspectionButtonForContract),
  ];
}
