import { inTime } from '../../../core/lifecycle/inTime';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { OrderKind, type OrderToPay } from '../../orders/keptOrders';
import { getRelatedIdsForBooking } from '../../orders/orderApi';
import { getOrder } from '../../period-products/periodOrders';
import { rememberZoneTicket } from '../../recent-purchases/expressPurchaseZoneTickets';
import { rememberSeasonTicket } from '../../recent-purchases/purchasedSeasonTickets';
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

const isPeriodTicket = (kind: OrderToPay['kind']) => kind === OrderKind.ZONE_TICKET || kind === OrderKind.SEASON_TICKET;

/** Lets the traveller buy it again at one press. */
async function rememberPeriodTicket(orderId: string, enturId: string | undefined): Promise<void> {
  const traveller = appStore.get(userIdAtom);
  const order = await getOrder(orderId);
  if (!traveller || appStore.get(userIdAtom) !== traveller) return;
  rememberZoneTicket(order, traveller);
  rememberSeasonTicket(order, enturId, traveller);
}

/** What follows a payment when it turns out to have gone through while the traveller is elsewhere. Leads nowhere. */
export async function showPaidOrderAtHome(
  orderId: string,
  kind: OrderToPay['kind'] = OrderKind.JOURNEY,
): Promise<void> {
  const traveller = appStore.get(userIdAtom);
  awaitTicket(orderId);
  forceReloadActiveTrips();
  const relatedIds = await getRelatedIdsInTime(orderId);
  if (appStore.get(userIdAtom) !== traveller) return;
  appStore.set(
    lastPurchasedTripPlaceholderState,
    createTripPlaceholder({ paidOrderId: orderId, dinteroOrderId: orderId, ...relatedIds }),
  );
  if (isPeriodTicket(kind)) {
    await rememberPeriodTicket(orderId, relatedIds?.enturId).catch((error) =>
      remoteLogger.error(LogSource.APP_GENERAL, 'A paid ticket can’t be remembered', error),
    );
  }
}
