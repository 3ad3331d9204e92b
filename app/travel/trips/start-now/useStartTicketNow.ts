import { useState } from 'react';
import type { Trip } from '../trip';
import { useActiveTripsRemoteState, useForceReloadActiveTripsRemotely } from '../trips-state/activeTrips';

/**
 * For a button that starts a received ticket: it stays busy until the ticket holds, which on a phone whose clock is slow is
 * some time after it was started. Only when the new start can't be had does the button come back.
 */
export function useStartTicketNow({ earliestValidFrom }: Pick<Trip, 'earliestValidFrom'>) {
  const reloadActiveTrips = useForceReloadActiveTripsRemotely();
  const isReloading = useActiveTripsRemoteState() === 'loading';
  const [isBusy, setLoadingTicket] = useState(false);
  const [formerStart, setFormerStart] = useState<string>();
  const onStartTicketValidity = () => {
    setFormerStart(earliestValidFrom);
    reloadActiveTrips();
  };
  const isStarting = formerStart !== undefined && (isReloading || earliestValidFrom !== formerStart);
  return { isLoadingTicket: isBusy || isStarting, setLoadingTicket, onStartTicketValidity };
}
