import type { Loadable } from '../../../core/state/useLoadable';
import { canShowInspectionButtonForTrip } from '../../../travel/trips/canShowInspectionButton';
import { canShowInspectionButtonForContract } from '../../../travel/trips/id-tickets/contractRules';
import type { IdTicketContract } from '../../../travel/trips/id-tickets/idTicketContract';
import type { TicketsAndTrips } from '../../../travel/trips/ticketListItem';
import type { Trip } from '../../../travel/trips/trip';

/** What can be shown to an inspector. */
export type InspectableItem = Trip | IdTicketContract;

/** What may be shown to an inspector right now. */
export function getValidTickets(activeTrips: Loadable<TicketsAndTrips>): InspectableItem[] {
  if (activeTrips.state !== 'hasValue') return [];
  const { trips, contracts } = activeTrips.contents;
  return [...trips.filter(canShowInspectionButtonForTrip), ...contracts.filter(canShowInspectionButtonForContract)];
}
