import { useState } from 'react';
import { useReloadedTrips } from '../../../../travel/trips/trips-state/useReloadedTrips';
import { cancelTicket, checkTicketCancellation } from './cancelTicket';

type Cancellation = Awaited<ReturnType<typeof cancelTicket>>;
type Ended = Cancellation['type'];

/** Cancels a ticket. The result is available once the other tickets have reloaded. */
export function useTicketCancellation(ticketId: string) {
  const [state, setState] = useState<'idle' | 'running' | Ended>('idle');
  const show = (ended: Cancellation) => {
    setState(ended.type);
    if (ended.type === 'unclear') ended.later?.then(show);
  };
  const follow = async (cancellation: Promise<Cancellation>) => {
    setState('running');
    show(await cancellation);
  };
  const isReloaded = useReloadedTrips(state === 'done');
  const isBusy = state === 'running' || (state === 'done' && !isReloaded);
  return {
    isBusy,
    /** Undefined until the cancellation has ended. */
    result: isBusy || state === 'idle' ? undefined : (state as Ended),
    cancel: () => follow(cancelTicket(ticketId)),
    checkAgain: () => follow(checkTicketCancellation(ticketId)),
  };
}
