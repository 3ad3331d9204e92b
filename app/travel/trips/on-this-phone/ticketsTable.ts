import type { Moment } from 'moment-timezone';
import { getUserId } from '../../../core/session/userId';
import type { Ticket } from '../olderTicket';
import { createResponseTable } from './createResponseTable';

const table = createResponseTable<Ticket>('tickets');

export const emptyTicketResponseDatabase = table.empty;
export const writeTicketResponseToDatabase = table.write;

export async function readTicketResponseFromDatabase(
  userId: string,
): Promise<{ fetchedAt: Moment | null; tickets: Ticket[] }> {
  const { fetchedAt, list } = await table.read(userId);
  return { fetchedAt, tickets: list };
}

/** The older tickets as last fetched for the given user, else for the one who is signed in. */
export const getActiveTicketsFromCache = (userId = getUserId()) =>
  userId ? readTicketResponseFromDatabase(userId) : Promise.resolve({ fetchedAt: null, tickets: [] });

export const saveActiveTicketResponseInCache = async (tickets: Ticket[], userId = getUserId()): Promise<void> => {
  if (userId) await writeTicketResponseToDatabase(tickets, userId);
};
