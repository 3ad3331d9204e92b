import { useAtom, useAtomValue } from 'jotai';
import { type RefObject, useEffect, useRef, useState } from 'react';
import { announce } from '../../../platform/screenReader';
import { ticketCardTexts } from '../card-parts/ticketCardTexts';
import { isContractType, isTaxiTripType, isTripPlaceholder } from '../itemKinds';
import type { TicketListItem, TripPlaceholder } from '../ticketListItem';
import { useReloadActiveTripsRemotely } from '../trips-state/activeTrips';
import { stopAwaitingTicket } from './awaitedTickets';
import { isTripPlaceholderTooOld, lastPurchasedTripPlaceholderState } from './tripPlaceholder';

/** Whether an item is the ticket for which the placeholder stands. */
export function isPlaceholderForTrip(item: TicketListItem, { dinteroOrderId, enturId }: TripPlaceholder): boolean {
  if (isTripPlaceholder(item) || isTaxiTripType(item)) return false;
  if (isContractType(item)) return item.id === dinteroOrderId || (Boolean(enturId) && item.enturId === enturId);
  return item.orderId === dinteroOrderId || (Boolean(enturId) && item.orderId === enturId);
}

export const shouldRemovePlaceholder = (placeholder: TripPlaceholder | null, activeItems: TicketListItem[]): boolean =>
  placeholder !== null &&
  (isTripPlaceholderTooOld(placeholder) || activeItems.some((item) => isPlaceholderForTrip(item, placeholder)));

/** Runs the action once a period, at most so many times; a new placeholder begins a new count. */
export function useRetryFunctionWhilePlaceholderExists(
  placeholder: object | null,
  action: () => void,
  maxTimes = 10,
  intervalMs = 1000,
): void {
  const latest = useRef(action);
  latest.current = action;
  useEffect(() => {
    if (!placeholder) return;
    let count = 0;
    const timer = setInterval(() => {
      count += 1;
      if (count >= maxTimes) clearInterval(timer);
      latest.current();
    }, intervalMs);
    return () => clearInterval(timer);
  }, [placeholder, maxTimes, intervalMs]);
}

/** A ticket is issued some seconds after it was paid. */
export function useReloadActiveTripsWhilePlaceholderExists(): void {
  const placeholder = useAtomValue(lastPurchasedTripPlaceholderState);
  useRetryFunctionWhilePlaceholderExists(placeholder, useReloadActiveTripsRemotely());
}

interface ScrollableList {
  scrollTo: (position: { x: number }) => void;
}

const SCROLL_DELAY = 500;

/**
 * Puts the placeholder in front of the traveller's tickets until its ticket is there; then scrolls to that ticket and has
 * the screen reader tell.
 */
export function useTripPlaceholder(
  activeItems: TicketListItem[],
  listReference: RefObject<ScrollableList | null>,
  pageWidth: number,
) {
  const [placeholder, setPlaceholder] = useAtom(lastPurchasedTripPlaceholderState);
  const [currentPlaceholder, setCurrentPlaceholder] = useState<TripPlaceholder | null>(null);
  const items = useRef(activeItems);
  items.current = activeItems;
  const activeTicketsAndPlaceholder = placeholder ? [placeholder, ...activeItems] : activeItems;

  useEffect(() => {
    if (!placeholder) return;
    const timer = setTimeout(() => listReference.current?.scrollTo({ x: 0 }), SCROLL_DELAY);
    return () => clearTimeout(timer);
  }, [placeholder, listReference]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: looked at when the items change, not when it is set
  useEffect(() => {
    if (!shouldRemovePlaceholder(placeholder, activeItems)) return;
    setCurrentPlaceholder(placeholder);
    setPlaceholder(null);
    if (placeholder?.paidOrderId) stopAwaitingTicket(placeholder.paidOrderId);
  }, [activeItems]);

  useEffect(() => {
    if (!currentPlaceholder) return;
    const timer = setTimeout(() => {
      const index = items.current.findIndex((item) => isPlaceholderForTrip(item, currentPlaceholder));
      if (index >= 0) announce(ticketCardTexts('ticket_ready')); // one that never came isn't ready
      listReference.current?.scrollTo({ x: Math.max(index, 0) * pageWidth });
      setCurrentPlaceholder(null);
    }, SCROLL_DELAY);
    return () => clearTimeout(timer);
  }, [currentPlaceholder, listReference, pageWidth]);

  return { activeTicketsAndPlaceholder, currentPlaceholder };
}
