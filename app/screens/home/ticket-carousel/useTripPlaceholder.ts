import { useAtomValue } from 'jotai';
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { appStore } from '../../../core/state/appStore';
import { announce } from '../../../platform/screenReader';
import { tripPlaceholdersAtom } from '../../../travel/trips/after-purchase/awaitedTickets';
import { isPlaceholderForTrip, shouldRemovePlaceholder } from '../../../travel/trips/after-purchase/tripPlaceholder';
import type { TicketListItem, TripPlaceholder } from '../../../travel/trips/ticketListItem';
import { ticketCarouselTexts } from './ticketCarouselTexts';

interface ScrollableList {
  scrollTo: (position: { x: number }) => void;
}

const SCROLL_DELAY = 500;

/**
 * Adds a placeholder for each paid ticket that hasn't arrived. When a ticket arrives, the list scrolls to it and a
 * screen reader announces it.
 */
export function useTripPlaceholder(
  activeItems: TicketListItem[],
  listReference: RefObject<ScrollableList | null>,
  pageWidth: number,
) {
  const awaited = useAtomValue(tripPlaceholdersAtom, { store: appStore });
  const placeholders = awaited.filter((one) => !shouldRemovePlaceholder(one, activeItems));
  const activeTicketsAndPlaceholder = [...placeholders, ...activeItems];
  const [currentPlaceholder, setCurrentPlaceholder] = useState<TripPlaceholder | null>(null);

  const newest = placeholders[0]?.timestamp;
  useEffect(() => {
    if (!newest) return;
    const timer = setTimeout(() => listReference.current?.scrollTo({ x: 0 }), SCROLL_DELAY);
    return () => clearTimeout(timer);
  }, [newest, listReference]);

  const shown = useRef(placeholders);
  useEffect(() => {
    const gone = shown.current.find((one) => !placeholders.some(({ timestamp }) => timestamp === one.timestamp));
    shown.current = placeholders;
    if (gone) setCurrentPlaceholder(gone);
  });

  const goToTicketOf = useEffectEvent((placeholder: TripPlaceholder) => {
    const index = activeTicketsAndPlaceholder.findIndex((item) => isPlaceholderForTrip(item, placeholder));
    if (index >= 0) announce(ticketCarouselTexts('ticket_ready')); // don't announce a ticket that never came
    listReference.current?.scrollTo({ x: Math.max(index, 0) * pageWidth });
    setCurrentPlaceholder(null);
  });
  useEffect(() => {
    if (!currentPlaceholder) return;
    const timer = setTimeout(() => goToTicketOf(currentPlaceholder), SCROLL_DELAY);
    return () => clearTimeout(timer);
  }, [currentPlaceholder]);

  return { activeTicketsAndPlaceholder, currentPlaceholder };
}
