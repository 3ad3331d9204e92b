import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { activeContracts } from './activeContracts';
import { activeTripsAndTickets } from './activeTripsAndTickets';
import { findHeld, type HeldTicket, isContract, isOlderTicket, isOver } from './heldTickets';

/** All active tickets of that kind; undefined while nobody can tell them, which doesn't mean that there are none. */
function useActiveOnes(shown: HeldTicket): HeldTicket[] | undefined {
  const trips = useAtomValue(activeTripsAndTickets.loadableAtom, { store: appStore });
  const contracts = useAtomValue(activeContracts.loadableAtom, { store: appStore });
  const userId = useAtomValue(userIdAtom, { store: appStore });
  if (!userId) return undefined;
  if (isContract(shown)) return contracts.state === 'hasValue' ? contracts.contents : undefined;
  if (trips.state !== 'hasValue') return undefined;
  return isOlderTicket(shown) ? trips.contents.tickets : trips.contents.trips;
}

/**
 * What a screen was opened with, as the traveller holds it now. A tunnel takes no ticket away: while nobody can tell, it
 * counts as held.
 */
export function useHeldTicket<Shown extends HeldTicket>(given: Shown) {
  const ones = useActiveOnes(given);
  const [last, setLast] = useState(given);
  const found = ones && (findHeld(ones, last) as Shown | undefined);
  if (found && found !== last) setLast(found);
  const ticket = found ?? last;
  const isHeld = !ones || found !== undefined;
  return {
    /** Its newest version. */
    ticket,
    isHeld,
    /**
     * Cancelled, or another traveller's, though its time isn't over. That may have happened before the screen opened: a
     * list of cards can be older than the newest answer.
     */
    isGone: !isHeld && !isOver(ticket),
  };
}
