import { useAtomValue } from 'jotai';
import { currentFlexTicketSelector, useFlexTicketAtom } from '../../flex-tickets/currentFlexTicket';
import type { FlexTicket } from '../../flex-tickets/FlexTicket';

/** The flex ticket that the search is paid with. */
export function useUsableFlexTicket(): FlexTicket | undefined {
  const isChosen = useAtomValue(useFlexTicketAtom);
  const ticket = useAtomValue(currentFlexTicketSelector);
  return isChosen ? ticket : undefined;
}
