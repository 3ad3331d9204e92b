import { useAtomValue } from 'jotai';
import { currentFlexTicketSelector, isFirstFlexTicketAwaitedAtom } from '../../flex-tickets/currentFlexTicket';
import type { FlexTicket } from '../../flex-tickets/FlexTicket';
import { useFlexTicketAtom } from './useFlexTicketAtom';

/** The flex ticket that is going to pay for the searched journey. */
export function useUsableFlexTicket(): FlexTicket | undefined {
  const isChosen = useAtomValue(useFlexTicketAtom);
  const ticket = useAtomValue(currentFlexTicketSelector);
  return isChosen ? ticket : undefined;
}

/** Whether a flex ticket may yet turn out to pay for the journey. */
export function useIsUsableFlexTicketAwaited(): boolean {
  const isChosen = useAtomValue(useFlexTicketAtom);
  const isAwaited = useAtomValue(isFirstFlexTicketAwaitedAtom);
  return isChosen && isAwaited;
}
