import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { activeContracts } from './activeContracts';
import { activeTripsAndTickets } from './activeTripsAndTickets';
import { findSameItem, type HeldTicket, isContract, isOlderTicket, isOver } from './heldTickets';

/** The active tickets of the same kind; undefined while they aren't known, which doesn't mean that there are none. */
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
 * The current version of the ticket that a screen was opened with. While the tickets can't be loaded, it counts as
 * held.
 */
export function useHeldTicket<Shown extends HeldTicket>(given: Shown) {
  const ones = useActiveOnes(given);
  const [last, setLast] = useState(given);
  const found = ones && (findSameItem(ones, last) as Shown | undefined);
  if (found && found !== last) setLast(found);
  const ticket = found ?? last;
  const isHeld = !ones || found !== undefined;
  return {
    /** The latest version of the ticket. */
    ticket,
    isHeld,
    /**
     * Whether the ticket was cancelled or moved to another traveller before its end. That can be so from the start,
     * because the list it was opened from may be outdated.
     */
    isGone: !isHeld && !isOver(ticket),
  };
}
