import { JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { baseFetch } from '../../../core/http/baseFetch';
import { baseFetchPost } from '../../../core/http/typedFetch';
import { getUserId } from '../../../core/session/userId';
import { ticketEndpoints } from './ticketEndpoints';

/** Does something with one of the traveller's tickets. That the call succeeds is all of its answer. */
const act = async (endpoint: (userId: string, id: string) => string, id: string): Promise<true> => {
  await baseFetch(endpoint(getUserId() ?? '', id), { method: 'POST' });
  return true;
};

/** Moves a ticket of the older kind from another phone to this one. */
export const transferTicket = (ticketId: string) => act(ticketEndpoints.transferTicket, ticketId);

/** Lets a received ticket begin now; the id is the order's in its sales system. */
export const setValidFromToNow = (externalOrderId: string) => act(ticketEndpoints.startOrder, externalOrderId);

const ReceiptDecoder = JsonDecoder.object({ sentTo: JsonDecoder.string }, 'ReceiptDecoder');

/** Mails the receipt of an order. Its id opens the ticket to whoever has it, so it stays out of the address. */
export const sendReceipt = (orderId: string, email: string) =>
  baseFetchPost(ticketEndpoints.receipts(getUserId() ?? ''), { orderId, email }, ReceiptDecoder);
