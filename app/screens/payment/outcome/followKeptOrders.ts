import { atom } from 'jotai';
import { pollUntilDone } from '../../../core/lifecycle/pollUntilDone';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { checkOrderStatus, type OrderAnswer } from '../../../travel/orders/checkOrderStatus';
import {
  getKeptOrdersLike,
  type KeptOrder,
  keptOrdersAtom,
  markOrderDone,
  markOrderFoundPaid,
  OrderKind,
  type OrderToPay,
} from '../../../travel/orders/keptOrders';
import { deleteBooking } from '../../../travel/orders/orderApi';
import { awaitTicket, isLikeAwaitedJourney } from '../../../travel/trips/after-purchase/awaitedTickets';
import { showPaidFlexTicketAtHome } from '../../../travel/trips/after-purchase/showPaidFlexTicketAtHome';
import { showPaidOrderAtHome } from '../../../travel/trips/after-purchase/showPaidOrderAtHome';
import { ordersCheckedOnScreenAtom } from './ordersCheckedOnScreen';
import { rememberPaidTicket } from './rememberPaidTicket';

const FIRST_DELAY = 2500;
const LONGEST_DELAY = 60_000;

/** The traveller's orders that may get paid and that no payment on the screen is checking. */
const followedOrdersAtom = atom((get) => {
  const traveller = get(userIdAtom);
  const checkedOnScreen = get(ordersCheckedOnScreenAtom);
  return get(keptOrdersAtom).filter(
    ({ orderId, userId, isFoundPaid }) => userId === traveller && !isFoundPaid && !checkedOnScreen.includes(orderId),
  );
});

/** Changes only when an order comes, goes or is given up. */
const followedIdsAtom = atom((get) =>
  get(followedOrdersAtom)
    .map(({ orderId, isGivenUp }) => `${orderId} ${isGivenUp}`)
    .join(),
);

const getFollowed = (id: string): KeptOrder | undefined =>
  appStore.get(followedOrdersAtom).find(({ orderId }) => orderId === id);

/** Reads the order's status and does what follows from it. */
async function lookInto({ orderId, kind }: KeptOrder): Promise<OrderAnswer> {
  const answer = await checkOrderStatus(orderId);
  const order = getFollowed(orderId);
  if (!order) return answer;
  if (answer === 'ended') markOrderDone(orderId);
  if (answer === 'paid') {
    awaitTicket(order);
    markOrderFoundPaid(orderId);
    if (kind === OrderKind.FLEX_TICKET) showPaidFlexTicketAtHome(orderId);
    else showPaidOrderAtHome(orderId);
    void rememberPaidTicket(order);
  }
  if (answer !== 'unpaid' || !order.isGivenUp || !order.isRefused) return answer;
  try {
    await deleteBooking(orderId);
    markOrderDone(orderId);
    return 'ended';
  } catch {
    return null; // perhaps it was paid at the last moment
  }
}

/**
 * Makes sure that every paid order leads to its ticket. Polls each order until it is paid or has ended, at growing
 * intervals, and at once when the network or the traveller returns.
 */
export function followKeptOrders(): () => void {
  const { askAnew, stop } = pollUntilDone({
    first: 0,
    getPause: (timesAsked) => Math.min(FIRST_DELAY * 1.5 ** (timesAsked - 1), LONGEST_DELAY),
    async ask() {
      const orders = appStore.get(followedOrdersAtom);
      await Promise.all(orders.map(lookInto));
      return orders.length === 0;
    },
  });
  const stopFollowingIds = appStore.sub(followedIdsAtom, askAnew);
  return () => {
    stop();
    stopFollowingIds();
  };
}

/**
 * Whether the traveller has bought the same before and may not know it: an earlier order was found paid, or a payment of
 * it is still open.
 */
export async function findEarlierPurchase(order: OrderToPay): Promise<'paid' | 'open' | undefined> {
  if (isLikeAwaitedJourney(order)) return 'paid';
  const answers = await Promise.all(
    getKeptOrdersLike(order).map((earlier) => (earlier.isFoundPaid ? 'paid' : lookInto(earlier))),
  );
  if (answers.includes('paid')) return 'paid';
  return answers.some((answer) => answer !== 'ended') ? 'open' : undefined;
}
