import { useAtom } from 'jotai';
import { useEffect } from 'react';
import { useUserId } from '../../../core/session/userIdAtom';
import { useActiveFlexTickets, useLoadFlexTickets } from '../../../travel/flex-tickets/activeFlexTickets';
import {
  type FlexTicketPlaceholder,
  lastPurchasedFlexTicketPlaceholder,
  shouldRemovePlaceholder,
} from '../../../travel/flex-tickets/flexTicketPlaceholder';
import { useRetryFunctionWhilePlaceholderExists } from '../../../travel/trips/after-purchase/useTripPlaceholder';

const MOST_RELOADS = 20;
const TIME_BETWEEN_RELOADS = 3000;

/** A ticket is issued some seconds after it was paid. Gives what stands for it until then. */
export function useReloadFlexTicketsWhilePlaceholderExists(): FlexTicketPlaceholder | null {
  const userId = useUserId();
  const flexTickets = useActiveFlexTickets();
  const [placeholder, setPlaceholder] = useAtom(lastPurchasedFlexTicketPlaceholder);
  // Whoever signs in next has bought nothing.
  const ownPlaceholder = placeholder?.userId === userId ? placeholder : null;

  // biome-ignore lint/correctness/useExhaustiveDependencies: looked at when tickets have come, not when it is set
  useEffect(() => {
    if (placeholder && shouldRemovePlaceholder(placeholder, flexTickets)) setPlaceholder(null);
  }, [flexTickets]);
  useRetryFunctionWhilePlaceholderExists(ownPlaceholder, useLoadFlexTickets(), MOST_RELOADS, TIME_BETWEEN_RELOADS);
  return ownPlaceholder?.silverRailId ? ownPlaceholder : null;
}
