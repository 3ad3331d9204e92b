import { LogSource } from '../../../core/logging/LogSource';
import { loadFlexTickets } from '../../flex-tickets/activeFlexTickets';
import { getRelatedIdsInTime } from './relatedIds';

/** What follows the payment of a flex ticket, wherever the traveller is by then. Leads nowhere. */
export async function showPaidFlexTicketAtHome(orderId: string): Promise<void> {
  await getRelatedIdsInTime(orderId, LogSource.FLEX_TICKET, 'FLEX TICKET: performAfterPaymentTasks failed');
  loadFlexTickets(true);
}
