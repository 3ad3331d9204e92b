import { useAtomValue } from 'jotai';
import { currentFlexTicketSelector, type FlexTicket, useFlexTicketAtom } from '../../flex-tickets/currentFlexTicket';

/** The flex ticket that the search is paid with. */
export function useUsableFlexTicket(): FlexTicket | undefined {
  const isChosen = useAtomValue(useFlexTicketAtom);
  const ticket = useAtomValue(currentFlexTicketSelector);
  return isChosen ? ticket : undefined;
}
