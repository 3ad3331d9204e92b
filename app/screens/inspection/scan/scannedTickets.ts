import moment from 'moment-timezone';
import { type DecodedValue, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { lenientArray } from '../../../core/decoding/recovery';
import { SERVER_DATE_FORMAT } from '../../../core/formatting/backendDateFormats';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { keyValueStore } from '../../../platform/keyValueStore';

const KEY = '@tickets:manuallyInspectedTickets';

export const ScannedTicketDecoder = JsonDecoder.object(
  { ticketId: JsonDecoder.string, scannedTime: JsonDecoder.string },
  'ScannedTicketDecoder',
);

/** A ticket that staff marked as scanned on this phone. It can't be cancelled any more. */
export type ScannedTicket = DecodedValue<typeof ScannedTicketDecoder>;

export const ScannedTicketsDecoder = JsonDecoder.failover(
  [],
  lenientArray(ScannedTicketDecoder, 'ScannedTicketsDecoder'),
);

function logFailedRead(error: unknown): ScannedTicket[] {
  remoteLogger.error(LogSource.MULTIMODAL_TICKET, 'Failed to get manually inspected tickets', error);
  return [];
}

/** Rejects if the records can't be read, so that nothing overwrites them. */
async function readScannedTickets(): Promise<ScannedTicket[]> {
  const stored = await keyValueStore.getItem(KEY);
  try {
    return stored === null ? [] : await ScannedTicketsDecoder.decodeToPromise(JSON.parse(stored));
  } catch (error) {
    return logFailedRead(error);
  }
}

export const getScannedTickets = (): Promise<ScannedTicket[]> => readScannedTickets().catch(logFailedRead);

export const getScannedTicket = async (ticketId: string): Promise<ScannedTicket | undefined> =>
  (await getScannedTickets()).find((ticket) => ticket.ticketId === ticketId);

export const isTicketScanned = async (ticketId: string): Promise<boolean> =>
  (await getScannedTicket(ticketId)) !== undefined;

/** Returns the new record, or undefined if it couldn't be stored. */
export async function setTicketAsScanned(ticketId: string): Promise<ScannedTicket | undefined> {
  const scanned = { ticketId, scannedTime: moment().format(SERVER_DATE_FORMAT) };
  try {
    const others = (await readScannedTickets()).filter((ticket) => ticket.ticketId !== ticketId);
    await keyValueStore.setItem(KEY, JSON.stringify([...others, scanned]));
    return scanned;
  } catch (error) {
    remoteLogger.error(LogSource.MULTIMODAL_TICKET, 'Could not manually scan ticket', { newTicketId: ticketId, error });
    return undefined;
  }
}
