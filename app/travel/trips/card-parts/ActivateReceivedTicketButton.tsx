import { useState } from 'react';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { Button } from '../../../design-system/Button';
import { setValidFromToNow } from '../api/ticketActionsApi';
import { myTripsScreenTexts } from '../myTripsScreenTexts';
import type { Trip } from '../trip';
import { useForceReloadActiveTripsRemotely } from '../trips-state/activeTrips';

/** Starts a ticket that somebody else has sent. It stays busy until the started ticket takes the card's place. */
export function ActivateReceivedTicketButton({ trip }: { trip: Trip }) {
  const { showAlert } = useAlertState();
  const reloadActiveTrips = useForceReloadActiveTripsRemotely();
  const [isBusy, setIsBusy] = useState(false);
  const start = async () => {
    const [reference] = trip.externalReferences ?? [];
    if (!reference) return;
    setIsBusy(true);
    try {
      await setValidFromToNow(reference.id);
      reloadActiveTrips();
    } catch (error) {
      showAlert({ defaultText: myTripsScreenTexts('start_ticket_now_failed_generic_message'), error });
      setIsBusy(false);
    }
  };
  return (
    <Button variant="primary" size="sm" isLoading={isBusy} onPress={start}>
      {myTripsScreenTexts('start_ticket')}
    </Button>
  );
}
