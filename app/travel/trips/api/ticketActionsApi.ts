import { JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { baseFetch } from '../../../core/http/baseFetch';
import { baseFetchPost } from '../../../core/http/typedFetch';
import { getUserId } from '../../../core/session/userId';
import { ticketEndpoints } from './ticketEndpoints';

/** Performs an action on one of the traveller's tickets. The answer has no content. */
const act = async (endpoint: (userId: string, id: string) => string, id: string): Promise<true> => {
  await baseFetch(endpoint(getUserId() ?? '', id), { method: 'POST' });
  return true;
};

/** Moves an older ticket from another phone to this one. */
export const transferTicket = (ticketId: string) => act(ticketEndpoints.transferTicket, ticketId);

/** Starts a received ticket now. The id is the order's id in its sales system. */
export const setValidFromToNow = (externalOrderId: string) => act(ticketEndpoints.startOrder, externalOrderId);

const ReceiptDecoder = JsonDecoder.object({ sentTo: JsonDecoder.string }, 'ReceiptDecoder');

/**
 * Sends the receipt by e-mail. Anybody with the order's id can claim the ticket, so the id is in the body, not the URL.
 */
export const sendReceipt = (orderId: string, email: string) =>
  baseFetchPost(ticketEndpoints.receipts(getUserId() ?? ''), { orderId, email }, ReceiptDecoder);
