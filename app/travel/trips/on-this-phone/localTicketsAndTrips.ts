import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import type { Ticket } from '../olderTicket';
import type { TicketsAndTrips } from '../ticketListItem';
import { emptyTicketResponseDatabase as emptyTickets, getActiveTicketsFromCache } from './ticketsTable';
import { emptyTicketResponseDatabase as emptyTrips, getActiveTripsFromCache } from './tripsTable';

async function readOrLog<Result>(name: string, read: () => Promise<Result>, nothing: Result): Promise<Result> {
  try {
    return await read();
  } catch (error) {
    remoteLogger.error(LogSource.TICKETS, `${name}() failed`, { error: String(error) });
    return nothing;
  }
}

const readTickets = async (userId?: string): Promise<Ticket[]> => (await getActiveTicketsFromCache(userId)).tickets;

async function readTrips(userId?: string): Promise<Pick<TicketsAndTrips, 'trips' | 'fetchedAt'>> {
  const { trips, fetchedAt } = await getActiveTripsFromCache(userId);
  return { trips, fetchedAt: fetchedAt?.toISOString() ?? undefined };
}

export async function getTripsFromLocalStorage(userId?: string): Promise<TicketsAndTrips> {
  const trips = await readOrLog('getActiveTripsFromCache', () => readTrips(userId), { trips: [] });
  return { tickets: [], ...trips, taxiTrips: [], contracts: [] };
}

/** The tickets and trips stored on the phone, for the given user or the signed-in one. */
export async function getTicketsAndTripsFromLocalStorage(userId?: string): Promise<TicketsAndTrips> {
  const [tickets, trips] = await Promise.all([
    readOrLog('getActiveTicketsFromCache', () => readTickets(userId), []),
    getTripsFromLocalStorage(userId),
  ]);
  return { ...trips, tickets };
}

/** For all travellers. */
export async function emptyTripsDatabase(): Promise<void> {
  await emptyTickets();
  await emptyTrips();
}
