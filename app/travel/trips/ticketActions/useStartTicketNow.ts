import { useState } from 'react';
import { useActiveTripsRemoteState, useForceReloadActiveTripsRemotely } from '../trips-state/activeTrips';

/** For a button that starts a received ticket: it stays busy until the started ticket can take its place. */
export function useStartTicketNow() {
  const reloadActiveTrips = useForceReloadActiveTripsRemotely();
  const isReloading = useActiveTripsRemoteState() === 'loading';
  const [isBusy, setLoadingTicket] = useState(false);
  const [isStarted, setIsStarted] = useState(false);
  const onStartTicketValidity = () => {
    setIsStarted(true);
    reloadActiveTrips();
  };
  return { isLoadingTicket: isBusy || (isStarted && isReloading), setLoadingTicket, onStartTicketValidity };
}
