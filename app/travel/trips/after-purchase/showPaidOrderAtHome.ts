import { inTime } from '../../../core/lifecycle/inTime';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { getRelatedIdsForBooking } from '../../orders/orderApi';
import { forceReloadActiveTrips } from '../trips-state/activeTrips';
import { awaitTicket } from './awaitedTickets';
import { createTripPlaceholder, lastPurchasedTripPlaceholderState } from './tripPlaceholder';

/** Milliseconds. A traveller who has paid doesn't wait longer than this for an answer that only helps the placeholder. */
const PATIENCE = 3000;

/** Nothing when they are lost or late: the ticket can be found by the order's own id, too. */
export function getRelatedIdsInTime(
  orderId: string,
  source: LogSource = LogSource.APP_GENERAL,
  failure = 'performAfterPaymentTasks failed',
) {
  const relatedIds = getRelatedIdsForBooking(orderId);
  return inTime(
    relatedIds.catch((error) => void remoteLogger.error(source, failure, error)),
    PATIENCE,
  );
}

/** What follows a payment when it turns out to have gone through while the traveller is elsewhere. Leads nowhere. */
export async function showPaidOrderAtHome(orderId: string): Promise<void> {
  const traveller = appStore.get(userIdAtom);
  awaitTicket(orderId);
  forceReloadActiveTrips();
  const relatedIds = await getRelatedIdsInTime(orderId);
  if (appStore.get(userIdAtom) !== traveller) return;
  appStore.set(
    lastPurchasedTripPlaceholderState,
    createTripPlaceholder({ paidOrderId: orderId, dinteroOrderId: orderId, ...relatedIds }),
  );
}
