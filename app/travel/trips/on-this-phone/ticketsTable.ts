import type { Moment } from 'moment-timezone';
import { lenientArray } from '../../../core/decoding/recovery';
import { LogSource } from '../../../core/logging/LogSource';
import { getUserId } from '../../../core/session/userId';
import { type Ticket, TicketDecoder } from '../olderTicket';
import { createResponseTable } from './createResponseTable';

const StoredTicketsDecoder = lenientArray(TicketDecoder, 'StoredTicketsDecoder', LogSource.TICKETS).map((tickets) =>
  tickets.map((ticket): Ticket => ({ ...ticket, type: 'ticket' })),
);

const table = createResponseTable('tickets', StoredTicketsDecoder);

export const emptyTicketResponseDatabase = table.empty;
export const writeTicketResponseToDatabase = table.write;
export const leaveOutOfStoredTickets = table.leaveOut;

export async function readTicketResponseFromDatabase(
  userId: string,
): Promise<{ fetchedAt: Moment | null; tickets: Ticket[] }> {
  const { fetchedAt, list } = await table.read(userId);
  return { fetchedAt, tickets: list };
}

/** The stored older tickets of the given user or the signed-in one. */
export const getActiveTicketsFromCache = (userId = getUserId()) =>
  userId ? readTicketResponseFromDatabase(userId) : Promise.resolve({ fetchedAt: null, tickets: [] });

export const saveActiveTicketResponseInCache = async (tickets: Ticket[], userId = getUserId()): Promise<void> => {
  if (userId) await writeTicketResponseToDatabase(tickets, userId);
};
