import { type DecodedValue, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { lenientArray } from '../../../core/decoding/recovery';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { createAtom } from '../../../core/state/createAtom';
import { asyncStorageWithSetSelfEffect } from '../../../core/storage/asyncStorageWithSetSelfEffect';
import { isTripPlaceholderTooOld } from './tripPlaceholder';

const { object, string } = JsonDecoder;

const AwaitedTicketDecoder = object({ orderId: string, userId: string, paidAt: string }, 'AwaitedTicketDecoder');

type AwaitedTicket = DecodedValue<typeof AwaitedTicketDecoder>;

/** Paid orders whose tickets aren't in the list yet. Outlives the app: they are issued some seconds after the payment. */
export const awaitedTicketsAtom = createAtom<AwaitedTicket[]>({
  key: 'AwaitedTickets',
  default: [],
  persistence: asyncStorageWithSetSelfEffect(
    'awaited-tickets',
    lenientArray(AwaitedTicketDecoder, 'AwaitedTicketsDecoder'),
  ),
});

/** Orders that were given a card at home. It has room for one, which may have replaced theirs. */
const shownOrders = new Set<string>();

const isStillAwaited = ({ userId, paidAt }: AwaitedTicket): boolean =>
  userId === appStore.get(userIdAtom) && !isTripPlaceholderTooOld({ timestamp: paidAt });

/** An order that is awaited already keeps the time of its payment. */
export function awaitTicket(orderId: string): void {
  shownOrders.add(orderId);
  const ticket = { orderId, userId: appStore.get(userIdAtom) ?? '', paidAt: new Date().toISOString() };
  appStore.set(awaitedTicketsAtom, (tickets) => {
    const awaited = tickets.filter(isStillAwaited);
    return awaited.some((one) => one.orderId === orderId) ? awaited : [...awaited, ticket];
  });
}

/** Its card goes; the others that are awaited get theirs again. */
export function stopAwaitingTicket(id: string): void {
  shownOrders.clear();
  appStore.set(awaitedTicketsAtom, (tickets) => tickets.filter(({ orderId }) => orderId !== id));
}

/** One that the traveller has paid and that has no card, such as after a restart. */
export const findOrderWithoutCard = (): string | undefined =>
  appStore.get(awaitedTicketsAtom).find((ticket) => isStillAwaited(ticket) && !shownOrders.has(ticket.orderId))
    ?.orderId;
