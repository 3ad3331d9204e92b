import { atom } from 'jotai';
import moment from 'moment-timezone';
import { type DecodedValue, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { lenientArray } from '../../../core/decoding/recovery';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { createAtom } from '../../../core/state/createAtom';
import { GlobalStateKeys } from '../../../core/state/GlobalStateKeys';
import { asyncStorageWithSetSelfEffect } from '../../../core/storage/asyncStorageWithSetSelfEffect';
import type { AwaitedFlexTicket } from '../../flex-tickets/flexTicketPlaceholder';
import { OrderKind, type OrderToPay, overlaps, TravelTimesDecoder } from '../../orders/keptOrders';
import type { GetRelatedIdsForBooking } from '../../orders/orderRecords';
import type { TripPlaceholder } from '../ticketListItem';
import { isPlaceholderTooOld } from './tripPlaceholder';

/** Picked up with the code that somebody has sent. */
const CLAIMED = 'CLAIMED';

const { enumeration, isExactly, object, optional, string } = JsonDecoder;

const AwaitedTicketDecoder = object(
  {
    type: isExactly('placeholder'),
    /** The time of the payment. */
    timestamp: string,
    userId: string,
    kind: enumeration({ ...OrderKind, CLAIMED }, 'AwaitedKindDecoder'),
    /** Or the code with which it was claimed. */
    orderId: string,
    travelTimes: TravelTimesDecoder,
    // What the ticket is called in the list, as the order tells some time after its payment.
    dinteroOrderId: string,
    enturId: optional(string),
    silverRailId: optional(string),
  },
  'AwaitedTicketDecoder',
);

/** A ticket that is paid, but not in the traveller's list yet. At home a card stands for it. */
export type AwaitedTicket = DecodedValue<typeof AwaitedTicketDecoder>;

/** The newest first. Outlives the app: tickets are issued some seconds after their payment, or minutes. */
export const awaitedTicketsAtom = createAtom<AwaitedTicket[]>({
  key: 'AwaitedTickets',
  owner: 'phone', // each entry names its traveller
  default: [],
  persistence: asyncStorageWithSetSelfEffect(
    'awaited-tickets',
    lenientArray(AwaitedTicketDecoder, 'AwaitedTicketsDecoder'),
  ),
});

/** The signed-in traveller's. */
export const ownAwaitedTicketsAtom = atom((get) => {
  const traveller = get(userIdAtom);
  return get(awaitedTicketsAtom).filter((ticket) => ticket.userId === traveller && !isPlaceholderTooOld(ticket));
});

export const isAwaitedFlexTicket = ({ kind }: AwaitedTicket): boolean => kind === OrderKind.FLEX_TICKET;

/** Whether it could be told that the ticket has come. A code is what a claimed one is called. */
export const hasRelatedIds = ({ kind, enturId, silverRailId }: AwaitedTicket): boolean =>
  kind === CLAIMED || Boolean(enturId || silverRailId);

export const tripPlaceholdersAtom = atom((get): TripPlaceholder[] =>
  get(ownAwaitedTicketsAtom).filter((ticket) => !isAwaitedFlexTicket(ticket)),
);

export const flexTicketPlaceholdersAtom = atom((get): AwaitedFlexTicket[] =>
  get(ownAwaitedTicketsAtom).filter(isAwaitedFlexTicket),
);

export const lastPurchasedTripPlaceholderState = atom((get) => get(tripPlaceholdersAtom)[0] ?? null);
lastPurchasedTripPlaceholderState.debugLabel = GlobalStateKeys.LastPurchasedTripPlaceholder;

/** One that is awaited already keeps the time of its payment. */
function add(ticket: Pick<AwaitedTicket, 'kind' | 'orderId' | 'travelTimes'>): void {
  const awaited: AwaitedTicket = {
    ...ticket,
    type: 'placeholder',
    timestamp: moment().toISOString(),
    userId: appStore.get(userIdAtom) ?? '',
    dinteroOrderId: ticket.orderId,
  };
  appStore.set(awaitedTicketsAtom, (tickets) =>
    tickets.some(({ orderId }) => orderId === ticket.orderId) ? tickets : [awaited, ...tickets],
  );
}

/** From its payment on. Nothing comes of an order of seats alone: they belong to a ticket that is there. */
export function awaitTicket({ orderId, kind, travelTimes }: OrderToPay): void {
  if (kind !== OrderKind.SEATS) add({ orderId, kind, travelTimes });
}

export const awaitClaimedTicket = (code: string): void => add({ orderId: code, kind: CLAIMED, travelTimes: [] });

/** Forgets these, and those that will never come. */
export function stopAwaiting(these: AwaitedTicket[]): void {
  const isOver = (ticket: AwaitedTicket) => these.includes(ticket) || isPlaceholderTooOld(ticket);
  if (appStore.get(awaitedTicketsAtom).some(isOver))
    appStore.set(awaitedTicketsAtom, (tickets) => tickets.filter((ticket) => !isOver(ticket)));
}

export const rememberRelatedIds = (
  id: string,
  { dinteroOrderId = id, enturId, silverRailId }: GetRelatedIdsForBooking,
): void =>
  appStore.set(awaitedTicketsAtom, (tickets) =>
    tickets.map((ticket) => (ticket.orderId === id ? { ...ticket, dinteroOrderId, enturId, silverRailId } : ticket)),
  );

/** Whether the traveller has paid for a journey at the same time, and can't see it among the tickets yet. */
export const isLikeAwaitedJourney = (order: OrderToPay): boolean =>
  appStore
    .get(ownAwaitedTicketsAtom)
    .some(
      (ticket) =>
        ticket.kind === OrderKind.JOURNEY &&
        ticket.kind === order.kind &&
        ticket.orderId !== order.orderId &&
        overlaps(ticket, order),
    );
