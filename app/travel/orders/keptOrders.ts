/*
 * The life of an order from the start of its payment to its ticket. The app only stores what has happened;
 * `checkOrderStatus` finds out whether the order is paid.
 *
 * - `keepOrder`: a payment begins, so the order may be paid from now on. While a payment screen is asking about it, it
 *   is one of the `ordersCheckedOnScreen`; after that `followKeptOrders` asks until it is paid or has ended.
 * - `markOrderRefused`: the payment was refused. The order can be changed, paid again or deleted.
 * - `deleteUnpaidOrder`: the traveller has left the purchase. If a payment was begun, the order is only deleted once it
 *   was refused and the backend says that the order is unpaid.
 * - `markOrderDone`: the order is paid or has ended, and the traveller knows. It is forgotten.
 * - `markOrderFoundPaid`: the order is paid, but the traveller may not know. It is kept until they are led to the
 *   ticket, and warns them before they buy the same again.
 *
 * A paid order then becomes one of the `awaitedTickets`, until its ticket is in the list.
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
    /** Empty for tickets that aren't bound to a departure. */
    travelTimes: TravelTimesDecoder,
    userId: string,
    keptSince: string,
    /** Whether every payment so far was refused. */
    isRefused: boolean,
    /** Whether the traveller has left the purchase. */
    isGivenUp: boolean,
    /** Whether it turned out to be paid when the app no longer waited for it. */
    isFoundPaid: boolean,
    /** Whether it costs nothing and only has to be confirmed. */
    isFree: optional(boolean),
  },
  'KeptOrderDecoder',
);

/**
 * An order whose payment was begun, so it may be paid without the app knowing. It is kept when its traveller signs out,
 * and only shown to them.
 */
export type KeptOrder = DecodedValue<typeof KeptOrderDecoder>;

export type OrderToPay = Pick<KeptOrder, 'orderId' | 'kind' | 'travelTimes'>;

/** By then the backend has long ended every unpaid order. */
const HOURS_TO_KEEP = 24;

const isRecent = ({ keptSince }: KeptOrder) => moment().diff(keptSince, 'hours') < HOURS_TO_KEEP;

/**
 * Stored because phones may close the app while the traveller pays in another one. The purchase itself doesn't survive
 * that.
 */
const StoredOrdersDecoder = lenientArray(KeptOrderDecoder, 'KeptOrdersDecoder').map((orders) =>
  orders.filter(isRecent).map((order) => ({ ...order, isGivenUp: true })),
);

export const keptOrdersAtom = createAtom<KeptOrder[]>({
  key: 'KeptOrders',
  owner: 'phone', // each entry holds its traveller's id
  default: [],
  persistence: asyncStorageWithSetSelfEffect('kept-orders', StoredOrdersDecoder),
});

/** Orders that are done: they have ended, or are paid and the traveller knows. */
const doneOrders = new Set<string>();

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

/**
 * Call this before a payment. From then on only the backend knows whether the order is paid. Returns a function that
 * takes this back, for a payment that never left the phone.
 */
export function keepOrder(order: OrderToPay, isFree = false): () => void {
  const earlier = appStore.get(keptOrdersAtom).filter(({ orderId }) => orderId === order.orderId);
  const kept: KeptOrder = {
    ...order,
    userId: appStore.get(userIdAtom) ?? '',
    keptSince: moment().toISOString(),
    isRefused: false,
    isGivenUp: false,
    isFoundPaid: false,
    isFree,
  };
  const replace = (entries: KeptOrder[]) =>
    appStore.set(keptOrdersAtom, (orders) => [...without(orders, order.orderId), ...entries]);
  replace([kept]);
  return () => replace(earlier);
}

/**
 * Call this when the only open payment was refused. Deleting the order still waits for the backend to say that it is
 * unpaid.
 */
export const markOrderRefused = (orderId: string): void => change(orderId, { isRefused: true });

export function markOrderDone(orderId: string): void {
  doneOrders.add(orderId);
  appStore.set(keptOrdersAtom, (orders) => without(orders, orderId));
}

export const markOrderFoundPaid = (orderId: string): void => change(orderId, { isFoundPaid: true });

export const isOrderFoundPaid = (orderId: string): boolean => find(orderId)?.isFoundPaid ?? false;

export const isOrderKept = (orderId: string): boolean => find(orderId) !== undefined;

/** Whether a payment was begun and hasn't been refused. `isPaymentOpen` also considers the backend's latest answer. */
export const hasUnrefusedPayment = (orderId: string): boolean => find(orderId)?.isRefused === false;

export const isFreeOrder = (orderId: string): boolean => find(orderId)?.isFree ?? false;

/** Orders whose purchase the traveller has left. */
const leftOrders = new Set<string>();

export const isOrderLeft = (orderId: string): boolean => leftOrders.has(orderId);

/** Frees the seats at once, or else the order expires by itself. An order that may be paid is checked first. */
export function deleteUnpaidOrder(orderId: string): void {
  leftOrders.add(orderId);
  if (isOrderKept(orderId)) change(orderId, { isGivenUp: true });
  else if (!doneOrders.has(orderId)) deleteBooking(orderId).catch(() => {});
}

type Travel = Pick<OrderToPay, 'travelTimes'>;

export const overlaps = (one: Travel, other: Travel): boolean =>
  one.travelTimes.some((first) =>
    other.travelTimes.some(
      (second) => moment(first.departure).isBefore(second.arrival) && moment(second.departure).isBefore(first.arrival),
    ),
  );

/**
 * The traveller's other orders for the same thing: at an overlapping time, or of the same kind if `order` has no times.
 */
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
