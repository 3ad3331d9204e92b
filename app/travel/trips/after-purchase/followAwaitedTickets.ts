import { atom } from 'jotai';
import { reloadWidgets } from '../../../core/device/hostBridge';
import { pollUntilDone } from '../../../core/lifecycle/pollUntilDone';
import { appStore } from '../../../core/state/appStore';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { activeFlexTicketsSelector, loadFlexTickets } from '../../flex-tickets/activeFlexTickets';
import {
  comingFlexTicketPaidAtAtom,
  shouldRemovePlaceholder as shouldRemoveFlexPlaceholder,
} from '../../flex-tickets/flexTicketPlaceholder';
import { OrderKind } from '../../orders/keptOrders';
import type { TicketListItem } from '../ticketListItem';
import { activeTripsLoadableAtom, reloadActiveTrips } from '../trips-state/activeTrips';
import {
  type AwaitedTicket,
  hasRelatedIds,
  isAwaitedFlexTicket,
  ownAwaitedTicketsAtom,
  stopAwaiting,
} from './awaitedTickets';
import { getRelatedIdsInTime } from './relatedIds';
import { isPlaceholderForTrip } from './tripPlaceholder';

const QUICK_LOADS = 10;
const FIRST_DELAY = 1000;
const LONGEST_DELAY = 60_000;

/** A round trip gives two tickets, which can be issued at different times. */
function isWholeOrderThere(awaited: AwaitedTicket, items: TicketListItem[]): boolean {
  const ways = awaited.kind === OrderKind.JOURNEY ? awaited.travelTimes.length : 1;
  return items.filter((item) => isPlaceholderForTrip(item, awaited)).length >= Math.max(ways, 1);
}

/** The awaited tickets that have arrived. Reads the flex tickets only if one is awaited, as reading loads them. */
const arrivedTicketsAtom = atom((get): AwaitedTicket[] => {
  const awaited = get(ownAwaitedTicketsAtom);
  if (awaited.length === 0) return awaited;
  const active = get(activeTripsLoadableAtom);
  const items =
    active.state === 'hasValue'
      ? [...active.contents.trips, ...active.contents.tickets, ...active.contents.contracts]
      : [];
  return awaited.filter((ticket) =>
    isAwaitedFlexTicket(ticket)
      ? shouldRemoveFlexPlaceholder(ticket, get(activeFlexTicketsSelector))
      : isWholeOrderThere(ticket, items),
  );
});

const awaitedIdsAtom = atom((get) =>
  get(ownAwaitedTicketsAtom)
    .map(({ orderId }) => orderId)
    .join(),
);

/** Widgets are reloaded for season tickets, because these didn't exist yet when the widgets were last told. */
function stopAwaitingArrived(): void {
  const arrived = appStore.get(arrivedTicketsAtom);
  if (arrived.some(({ kind }) => kind === OrderKind.SEASON_TICKET)) reloadWidgets().catch(doNothingAndReturnUndefined);
  stopAwaiting(arrived);
}

function loadLists(awaited: AwaitedTicket[]): void {
  if (awaited.some(isAwaitedFlexTicket)) loadFlexTickets();
  if (!awaited.every(isAwaitedFlexTicket)) reloadActiveTrips();
  for (const ticket of awaited) if (!hasRelatedIds(ticket)) void getRelatedIdsInTime(ticket.orderId);
}

/**
 * Reloads the lists until all paid tickets have arrived, also after a restart of the app: every second at first, then
 * less and less often, but at once when the network or the traveller returns.
 */
export function followAwaitedTickets(): () => void {
  const { askAnew, stop } = pollUntilDone({
    first: FIRST_DELAY,
    getPause: (timesAsked) => Math.min(FIRST_DELAY * 1.5 ** Math.max(timesAsked - QUICK_LOADS, 0), LONGEST_DELAY),
    async ask() {
      stopAwaitingArrived();
      const awaited = appStore.get(ownAwaitedTicketsAtom);
      appStore.set(comingFlexTicketPaidAtAtom, awaited.find(isAwaitedFlexTicket)?.timestamp);
      loadLists(awaited);
      return awaited.length === 0;
    },
  });
  const stops = [stop, appStore.sub(awaitedIdsAtom, askAnew), appStore.sub(arrivedTicketsAtom, stopAwaitingArrived)];
  return () => {
    for (const end of stops) end();
  };
}
