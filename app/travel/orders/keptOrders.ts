/*
 * One order on its way to the ticket. The app only remembers what has happened; how it stands, `askOrder` asks.
 *
 * - `keepOrder`: a payment begins, so it may be paid from now on. While a payment on the screen asks about it, it is among the
 *   `attendedOrders`; once that is left, `followKeptOrders` asks until it is paid or has ended.
 * - `markOrderRefused`: the payment has met a no. The order can be changed, paid again or deleted.
 * - `deleteUnpaidOrder`: the traveller has left the purchase. If a payment was begun, the order is deleted only after a no, and
 *   once it says itself that it is unpaid.
 * - `settleOrder`: it is paid, or has ended, and the traveller knows. It is kept no longer.
 * - `markOrderFoundPaid`: it is paid, and the traveller may not know. It stays until they are led to the ticket, and warns them
 *   before they buy the same again.
 *
 * A paid order goes on as one of the `awaitedTickets`, until its ticket is in the list.
 */

import moment from 'moment-timezone';
import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { lenientArray } from '../../core/decoding/recovery';
import { userIdAtom } from '../../core/session/userIdAtom';
import { appStore } from '../../core/state/appStore';
import { createAtom } from '../../core/state/createAtom';
import { asyncStorageWithSetSelfEffect } from '../../core/storage/asyncStorageWithSetSelfEffect';
import { deleteBooking } from './orderApi';
import type { BookingDetails } from './orderRecords';

/** What an order buys. */
export const OrderKind = {
  JOURNEY: 'JOURNEY',
  SEASON_TICKET: 'SEASON_TICKET',
  ZONE_TICKET: 'ZONE_TICKET',
  FLEX_TICKET: 'FLEX_TICKET',
  SEATS: 'SEATS',
} as const;

const { array, boolean, enumeration, object, optional, string } = JsonDecoder;

export const TravelTimesDecoder = array(
  object({ departure: string, arrival: string }, 'TravelTimeDecoder'),
  'TravelTimesDecoder',
);

const KeptOrderDecoder = object(
  {
    orderId: string,
    kind: enumeration(OrderKind, 'OrderKindDecoder'),
    /** Of its journeys; empty for what isn't bound to a departure. */
    travelTimes: TravelTimesDecoder,
    userId: string,
    keptSince: string,
    /** Every payment of it has met a no. */
    isRefused: boolean,
    /** The traveller has left the purchase. */
    isGivenUp: boolean,
    /** It turned out to be paid when nobody waited for it any more. */
    isFoundPaid: boolean,
    /** It costs nothing, and only has to be confirmed. */
    isFree: optional(boolean),
  },
  'KeptOrderDecoder',
);

/**
 * An order of which a payment was begun: it may be paid without the app knowing. It waits for its traveller, who may be
 * signed out meanwhile, and is nobody else's business.
 */
export type KeptOrder = DecodedValue<typeof KeptOrderDecoder>;

export type OrderToPay = Pick<KeptOrder, 'orderId' | 'kind' | 'travelTimes'>;

/** Long after the backend has ended every order that wasn't paid. */
const HOURS_TO_KEEP = 24;

const isRecent = ({ keptSince }: KeptOrder) => moment().diff(keptSince, 'hours') < HOURS_TO_KEEP;

/** Outlives the app: a phone may end it while the traveller pays in another one. No purchase does. */
const StoredOrdersDecoder = lenientArray(KeptOrderDecoder, 'KeptOrdersDecoder').map((orders) =>
  orders.filter(isRecent).map((order) => ({ ...order, isGivenUp: true })),
);

export const keptOrdersAtom = createAtom<KeptOrder[]>({
  key: 'KeptOrders',
  owner: 'phone', // each entry names its traveller
  default: [],
  persistence: asyncStorageWithSetSelfEffect('kept-orders', StoredOrdersDecoder),
});

/** Orders with nothing left to do or to ask: paid, as the traveller knows, or ended. */
const settledOrders = new Set<string>();

const find = (id: string) => appStore.get(keptOrdersAtom).find(({ orderId }) => orderId === id);

const change = (id: string, part: Partial<KeptOrder>) =>
  appStore.set(keptOrdersAtom, (orders) =>
    orders.map((order) => (order.orderId === id ? { ...order, ...part } : order)),
  );

const without = (orders: KeptOrder[], id: string) => orders.filter(({ orderId }) => orderId !== id);

export const toJourneyOrder = ({ id, journeys }: Pick<BookingDetails, 'id' | 'journeys'>): OrderToPay => ({
  orderId: id,
  kind: OrderKind.JOURNEY,
  travelTimes: journeys.map(({ originalItinerary: { departure, arrival } }) => ({ departure, arrival })),
});

/** From the start of its payment on, only the order itself tells how it stands. */
export function keepOrder(order: OrderToPay, isFree = false): void {
  const kept: KeptOrder = {
    ...order,
    userId: appStore.get(userIdAtom) ?? '',
    keptSince: moment().toISOString(),
    isRefused: false,
    isGivenUp: false,
    isFoundPaid: false,
    isFree,
  };
  appStore.set(keptOrdersAtom, (orders) => [...without(orders, order.orderId), kept]);
}

/** After a no to its only open payment. It takes the order's own word, too, before it is deleted. */
export const markOrderRefused = (orderId: string): void => change(orderId, { isRefused: true });

export function settleOrder(orderId: string): void {
  settledOrders.add(orderId);
  appStore.set(keptOrdersAtom, (orders) => without(orders, orderId));
}

export const markOrderFoundPaid = (orderId: string): void => change(orderId, { isFoundPaid: true });

export const isOrderFoundPaid = (orderId: string): boolean => find(orderId)?.isFoundPaid ?? false;

export const isOrderKept = (orderId: string): boolean => find(orderId) !== undefined;

/** Whether a payment was begun, and no no has come. `isPaymentOpen` minds the order's last answer, too. */
export const hasUnrefusedPayment = (orderId: string): boolean => find(orderId)?.isRefused === false;

export const isFreeOrder = (orderId: string): boolean => find(orderId)?.isFree ?? false;

/** Orders whose purchase the traveller has left. */
const leftOrders = new Set<string>();

export const isOrderLeft = (orderId: string): boolean => leftOrders.has(orderId);

/** Gives the seats back at once; an order that this fails for expires. One that may be paid is looked into first. */
export function deleteUnpaidOrder(orderId: string): void {
  leftOrders.add(orderId);
  if (isOrderKept(orderId)) change(orderId, { isGivenUp: true });
  else if (!settledOrders.has(orderId)) deleteBooking(orderId).catch(() => {});
}

type Travel = Pick<OrderToPay, 'travelTimes'>;

export const overlaps = (one: Travel, other: Travel): boolean =>
  one.travelTimes.some((first) =>
    other.travelTimes.some(
      (second) => moment(first.departure).isBefore(second.arrival) && moment(second.departure).isBefore(first.arrival),
    ),
  );

/** The traveller's other orders that buy the same: for the same time or, without one, of the same kind. */
export function getKeptOrdersLike(order: OrderToPay): KeptOrder[] {
  const userId = appStore.get(userIdAtom);
  return appStore
    .get(keptOrdersAtom)
    .filter(
      (kept) =>
        kept.userId === userId &&
        kept.orderId !== order.orderId &&
        kept.kind === order.kind &&
        isRecent(kept) &&
        (order.travelTimes.length === 0 || overlaps(order, kept)),
    );
}
