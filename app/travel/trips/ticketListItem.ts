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

export type TicketListItem = Trip | Ticket | (TaxiTrip & { type: 'taxiTrip' }) | IdTicketContract | TripPlaceholder;

/** Everything that a traveller holds with one status, such as active. */
export interface TicketsAndTrips {
  tickets: Ticket[];
  trips: Trip[];
  taxiTrips: TaxiTrip[];
  contracts: IdTicketContract[];
  /** When the data was stored; only set for data from the phone. */
  fetchedAt?: string | undefined;
  /** Orders with a ticket that couldn't be decoded; only set for data from the backend. */
  undecodedOrders?: string[] | undefined;
}

export const NO_TICKETS_AND_TRIPS: TicketsAndTrips = { tickets: [], trips: [], taxiTrips: [], contracts: [] };
