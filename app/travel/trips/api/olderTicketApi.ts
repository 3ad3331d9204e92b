import { type DecodedValue, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { baseFetch } from '../../../core/http/baseFetch';
import { baseFetchGet } from '../../../core/http/typedFetch';
import { urlPath } from '../../../core/http/urlPath';
import { getUserId } from '../../../core/session/userId';
import { ticketEndpoints } from './ticketEndpoints';

const { boolean, failover, number, object, string } = JsonDecoder;

const getUrl = (ticketId: string, action: string) =>
  urlPath`${ticketEndpoints.ticket(getUserId() ?? '', ticketId)}/${action}`;

const post = (ticketId: string, action: string): Promise<unknown> =>
  baseFetch(getUrl(ticketId, action), { method: 'POST' });

/** Asks the backend to check a ticket before it is shown. */
export const verifyTicket = (ticketId: string) => post(ticketId, 'verify');

/** Cancels a ticket and refunds the money. */
export const refundTicket = (ticketId: string) => post(ticketId, 'refund');

/** Strict, because a wrong amount is worse than none. All amounts are in øre. */
const TicketRefundOptionsDecoder = object(
  { fee: number, ticketPrice: number, refundAmount: number, explanation: failover('', string) },
  'TicketRefundOptionsDecoder',
);
export type TicketRefundOptions = DecodedValue<typeof TicketRefundOptionsDecoder>;

export const getRefundOptionsForTicket = (ticketId: string): Promise<TicketRefundOptions> =>
  baseFetchGet(getUrl(ticketId, 'refund-options'), TicketRefundOptionsDecoder);

const TicketTransferOptionsDecoder = object(
  { explanation: failover('', string), transferable: boolean },
  'TicketTransferOptionsDecoder',
);
export type TicketTransferOptions = DecodedValue<typeof TicketTransferOptionsDecoder>;

/** Whether a ticket can be moved to this phone, and under which conditions. */
export const getTransferOptionsForTicket = (ticketId: string): Promise<TicketTransferOptions> =>
  baseFetchGet(getUrl(ticketId, 'transfer-options'), TicketTransferOptionsDecoder);
