import { useEffect, useState } from 'react';
import { useHasInternet } from '../../../../core/lifecycle/networkState';
import { useReloadedTrips } from '../../../../travel/trips/trips-state/useReloadedTrips';
import { cancelTicket, settleTicketCancellation } from './cancelTicket';

type Ended = Awaited<ReturnType<typeof cancelTicket>>['type'];

/** Cancels a ticket when asked to, and tells how that went once the other tickets are up to date. */
export function useTicketCancellation(ticketId: string) {
  const [state, setState] = useState<'idle' | 'running' | Ended>('idle');
  const hasInternet = useHasInternet();
  const follow = async (cancellation: ReturnType<typeof cancelTicket>) => {
    setState('running');
    setState((await cancellation).type);
  };
  const checkAgain = () => follow(settleTicketCancellation(ticketId));
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the returning network is a reason to check by itself
  useEffect(() => {
    if (hasInternet && state === 'unclear') checkAgain();
  }, [hasInternet]);
  const isReloaded = useReloadedTrips(state === 'cancelled');
  const isBusy = state === 'running' || (state === 'cancelled' && !isReloaded);
  return {
    isBusy,
    /** Undefined before there is one. */
    result: isBusy || state === 'idle' ? undefined : (state as Ended),
    cancel: () => follow(cancelTicket(ticketId)),
    checkAgain,
  };
}
