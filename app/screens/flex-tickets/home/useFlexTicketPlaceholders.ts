import { useAtomValue } from 'jotai';
import { appStore } from '../../../core/state/appStore';
import { useActiveFlexTickets } from '../../../travel/flex-tickets/activeFlexTickets';
import { type AwaitedFlexTicket, shouldRemovePlaceholder } from '../../../travel/flex-tickets/flexTicketPlaceholder';
import { flexTicketPlaceholdersAtom } from '../../../travel/trips/after-purchase/awaitedTickets';

/** Placeholders for tickets that are paid but not issued yet. */
export function useFlexTicketPlaceholders(): AwaitedFlexTicket[] {
  const flexTickets = useActiveFlexTickets();
  return useAtomValue(flexTicketPlaceholdersAtom, { store: appStore }).filter(
    (placeholder) => placeholder.silverRailId && !shouldRemovePlaceholder(placeholder, flexTickets),
  );
}
