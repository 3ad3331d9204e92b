import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { createSameTravellerCheck } from '../../../core/session/createSameTravellerCheck';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { OrderKind, type OrderToPay } from '../../../travel/orders/keptOrders';
import { getRelatedIdsForBooking } from '../../../travel/orders/orderApi';
import { getOrder } from '../../../travel/period-products/periodOrders';
import { rememberZoneTicket } from '../../../travel/recent-purchases/expressPurchaseZoneTickets';
import { rememberSeasonTicket } from '../../../travel/recent-purchases/purchasedSeasonTickets';

type PaidOrder = Pick<OrderToPay, 'orderId' | 'kind'>;

async function remember({ orderId, kind }: PaidOrder): Promise<void> {
  const traveller = appStore.get(userIdAtom);
  const isStillThere = createSameTravellerCheck();
  const [order, relatedIds] = await Promise.all([
    getOrder(orderId),
    kind === OrderKind.SEASON_TICKET ? getRelatedIdsForBooking(orderId) : undefined,
  ]);
  if (!traveller || !isStillThere()) return;
  rememberZoneTicket(order, traveller);
  rememberSeasonTicket(order, relatedIds?.enturId, traveller);
}

/** Remembers a zone or season ticket for repeat purchases, if the traveller left before it was known to be paid. */
export async function rememberPaidTicket(order: PaidOrder): Promise<void> {
  if (order.kind !== OrderKind.ZONE_TICKET && order.kind !== OrderKind.SEASON_TICKET) return;
  try {
    await remember(order);
  } catch (error) {
    remoteLogger.error(LogSource.APP_GENERAL, 'A paid ticket can’t be remembered', error);
  }
}
