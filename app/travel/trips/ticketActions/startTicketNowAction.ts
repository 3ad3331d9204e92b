import { showAlert } from '../../../components/dialogs/useAlertState';
import { setValidFromToNow } from '../api/ticketActionsApi';
import { ticketTexts } from '../ticketTexts';
import type { Trip } from '../trip';
import { forceReloadActiveTrips } from '../trips-state/activeTrips';

/** Lets a ticket from another traveller begin now instead of later. */
export async function startTicketNowAction(
  { externalReferences: [reference] = [] }: Pick<Trip, 'externalReferences'>,
  setIsBusy: (isBusy: boolean) => void,
  onStarted: () => void,
): Promise<void> {
  if (!reference) return;
  setIsBusy(true);
  try {
    await setValidFromToNow(reference.id);
    onStarted();
  } catch (error) {
    forceReloadActiveTrips(); // the answer may be all that got lost
    showAlert({ defaultText: ticketTexts('start_ticket_now_failed_generic_message'), error });
  } finally {
    setIsBusy(false);
  }
}
