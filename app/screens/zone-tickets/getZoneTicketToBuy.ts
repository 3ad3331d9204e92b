import { hasValue } from '../../core/remoteData/LocalLoadable';
import { OrderKind } from '../../travel/orders/keptOrders';
import { orderZoneTicket } from '../../travel/period-products/orderZoneTicket';
import type { Purchase } from '../period-purchase/order/Purchase';
import { getTicketAndPrice } from '../period-purchase/order/productKeys';
import type { ZoneTicketChoice } from './useZoneTicketChoice';

/** The offered ticket as a `Purchase`. */
export function getZoneTicketToBuy({ offer, viaZones, start, sendToOthers }: ZoneTicketChoice): Purchase | undefined {
  const { search, loadable } = offer;
  const found = getTicketAndPrice(hasValue(loadable) ? loadable.content.products[0] : undefined);
  return (
    found &&
    search && {
      ...found,
      kind: OrderKind.ZONE_TICKET,
      start: sendToOthers ? undefined : start.startTime,
      isForOthers: sendToOthers,
      async createOrder() {
        const [product] = (await search.getFreshAnswer()).products;
        return orderZoneTicket(product?.id ?? '', viaZones.selectedViaZoneIds);
      },
    }
  );
}
