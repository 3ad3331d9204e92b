import { LogSource } from '../../../core/logging/LogSource';
import { updateToNow } from '../../../core/remoteData/lastFetched';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { flexTicketsLastFetchedAtom } from '../../flex-tickets/activeFlexTickets';
import {
  createFlexTicketPlaceholder,
  lastPurchasedFlexTicketPlaceholder,
} from '../../flex-tickets/flexTicketPlaceholder';
import { getRelatedIdsInTime } from './showPaidOrderAtHome';

/**
 * What follows the payment of a flex ticket, wherever the traveller is by then. Leads nowhere. The tickets load as often
 * when nobody knows what the new one is called.
 */
export async function showPaidFlexTicketAtHome(orderId: string): Promise<void> {
  const traveller = appStore.get(userIdAtom);
  const relatedIds = await getRelatedIdsInTime(
    orderId,
    LogSource.FLEX_TICKET,
    'FLEX TICKET: performAfterPaymentTasks failed',
  );
  if (appStore.get(userIdAtom) !== traveller) return;
  appStore.set(lastPurchasedFlexTicketPlaceholder, createFlexTicketPlaceholder(relatedIds?.silverRailId));
  appStore.set(flexTicketsLastFetchedAtom, updateToNow());
}
