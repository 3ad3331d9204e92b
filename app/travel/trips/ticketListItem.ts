import type { TaxiTrip } from '../taxi/taxiTrip';
import type { IdTicketContract } from './id-tickets/idTicketContract';
import type { Ticket } from './olderTicket';
import type { Trip } from './trip';

/** Stands for a ticket that is paid but not there yet. */
export interface TripPlaceholder {
  type: 'placeholder';
  /** When the ticket was paid, in UTC. */
  timestamp: string;
  dinteroOrderId: string;
  /** The order's id in the national sales system. */
  enturId?: string | undefined;
}

/** What the lists of tickets hold. */
export type TicketListItem = Trip | Ticket | (TaxiTrip & { type: 'taxiTrip' }) | IdTicketContract | TripPlaceholder;

/** All that a traveller holds of one state, such as active. */
export interface TicketsAndTrips {
  tickets: Ticket[];
  trips: Trip[];
  taxiTrips: TaxiTrip[];
  contracts: IdTicketContract[];
  /** Only of what the phone remembers: when it was fetched. */
  fetchedAt?: string | undefined;
  /** Only of what has just been fetched: orders of which it held a ticket that can't be read. */
  unreadOrders?: string[] | undefined;
}

export const NO_TICKETS_AND_TRIPS: TicketsAndTrips = { tickets: [], trips: [], taxiTrips: [], contracts: [] };
