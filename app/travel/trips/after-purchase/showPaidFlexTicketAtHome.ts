import { LogSource } from '../../../core/logging/LogSource';
import { loadFlexTickets } from '../../flex-tickets/activeFlexTickets';
import { getRelatedIdsInTime } from './relatedIds';

/** Follows the payment of a flex ticket, wherever the traveller is by then. Doesn't navigate. */
export async function showPaidFlexTicketAtHome(orderId: string): Promise<void> {
  await getRelatedIdsInTime(orderId, LogSource.FLEX_TICKET, 'FLEX TICKET: performAfterPaymentTasks failed');
  loadFlexTickets(true);
}
