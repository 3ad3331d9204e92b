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

/** Picked up with a code from another traveller. */
const CLAIMED = 'CLAIMED';

const { enumeration, isExactly, object, optional, string } = JsonDecoder;

const AwaitedTicketDecoder = object(
  {
    type: isExactly('placeholder'),
    /** The time of the payment. */
    timestamp: string,
    userId: string,
    kind: enumeration({ ...OrderKind, CLAIMED }, 'AwaitedKindDecoder'),
    /** For a claimed ticket, the code. */
    orderId: string,
    travelTimes: TravelTimesDecoder,
    // Ids by which the ticket is recognised. They are only known some time after the payment.
    dinteroOrderId: string,
    enturId: optional(string),
    silverRailId: optional(string),
  },
  'AwaitedTicketDecoder',
);

/** A ticket that is paid but not yet in the traveller's list. The home screen shows a placeholder for it. */
export type AwaitedTicket = DecodedValue<typeof AwaitedTicketDecoder>;

/** Newest first. Stored on the phone, because it can take minutes until a ticket is issued. */
export const awaitedTicketsAtom = createAtom<AwaitedTicket[]>({
  key: 'AwaitedTickets',
  owner: 'phone', // each entry holds its traveller's id
  default: [],
  persistence: asyncStorageWithSetSelfEffect(
    'awaited-tickets',
    lenientArray(AwaitedTicketDecoder, 'AwaitedTicketsDecoder'),
  ),
});

/** Only the signed-in traveller's tickets. */
export const ownAwaitedTicketsAtom = atom((get) => {
  const traveller = get(userIdAtom);
  return get(awaitedTicketsAtom).filter((ticket) => ticket.userId === traveller && !isPlaceholderTooOld(ticket));
});

export const isAwaitedFlexTicket = ({ kind }: AwaitedTicket): boolean => kind === OrderKind.FLEX_TICKET;

/** Whether the ids are known by which the ticket is recognised. A claimed ticket is recognised by its code. */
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

/** If the ticket is awaited already, the time of its payment stays. */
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

/** Call this when an order is paid. Reserved seats are ignored, as they belong to a ticket that exists already. */
export function awaitTicket({ orderId, kind, travelTimes }: OrderToPay): void {
  if (kind !== OrderKind.SEATS) add({ orderId, kind, travelTimes });
}

export const awaitClaimedTicket = (code: string): void => add({ orderId: code, kind: CLAIMED, travelTimes: [] });

/** Removes these tickets and all that have been awaited for too long. */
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

/** Whether the traveller has paid for another journey at an overlapping time whose ticket isn't in the list yet. */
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
