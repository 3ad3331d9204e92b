import { useAtomValue } from 'jotai';
import {
  currentFlexTicketSelector,
  isFirstFlexTicketAwaitedAtom,
  useFlexTicketAtom,
} from '../../flex-tickets/currentFlexTicket';
import type { FlexTicket } from '../../flex-tickets/FlexTicket';

/** The flex ticket that the search is paid with. */
export function useUsableFlexTicket(): FlexTicket | undefined {
  const isChosen = useAtomValue(useFlexTicketAtom);
  const ticket = useAtomValue(currentFlexTicketSelector);
  return isChosen ? ticket : undefined;
}

/** Whether the search may yet turn out to be paid with one. */
export function useIsUsableFlexTicketAwaited(): boolean {
  const isChosen = useAtomValue(useFlexTicketAtom);
  const isAwaited = useAtomValue(isFirstFlexTicketAwaitedAtom);
  return isChosen && isAwaited;
}
