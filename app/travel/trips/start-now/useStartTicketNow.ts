import { useState } from 'react';
import type { Trip } from '../trip';
import { useActiveTripsRemoteState, useForceReloadActiveTripsRemotely } from '../trips-state/activeTrips';

/**
 * State for the button that starts a received ticket. The button stays busy until the ticket is valid, which can take a
 * while if the phone's clock is slow. It only comes back if the new start time couldn't be loaded.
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
