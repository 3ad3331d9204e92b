import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { activeContractsAtom } from './activeContracts';
import { activeTripsAtom } from './activeTrips';
import { findHeld, type Held, isContract, isOlderTicket, isOver } from './heldTickets';

/** All active tickets of that kind; undefined while nobody can tell them, which doesn't mean that there are none. */
function useActiveOnes(shown: Held): Held[] | undefined {
  const activeTrips = useAtomValue(activeTripsAtom, { store: appStore });
  const contracts = useAtomValue(activeContractsAtom, { store: appStore });
  const userId = useAtomValue(userIdAtom, { store: appStore });
  if (!userId) return undefined;
  if (isContract(shown)) return contracts;
  if (activeTrips.state !== 'hasValue') return undefined;
  return isOlderTicket(shown) ? activeTrips.contents.tickets : activeTrips.contents.trips;
}

/**
 * What a screen was opened with, as the traveller holds it now. A tunnel takes no ticket away: while nobody can tell, it
 * counts as held.
 */
export function useHeldTicket<Shown extends Held>(given: Shown) {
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
