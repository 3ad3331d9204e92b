import { alertIfLoginEnded } from '../../../components/dialogs/alertIfLoginEnded';
import { showAlert } from '../../../components/dialogs/useAlertState';
import { changeOwnData } from '../../../core/session/changeOwnData';
import { whenBackendIsDone } from '../../../core/session/sendAndVerifyChange';
import { fetchActiveTrips } from '../api/fetchActiveTrips';
import { setValidFromToNow } from '../api/ticketActionsApi';
import { ticketTexts } from '../ticketTexts';
import type { Trip } from '../trip';
import { forceReloadActiveTrips } from '../trips-state/activeTrips';

/** Starts a ticket from another traveller now instead of later. */
export async function startTicketNowAction(
  { externalReferences: [reference] = [], earliestValidFrom }: Pick<Trip, 'externalReferences' | 'earliestValidFrom'>,
  setIsBusy: (isBusy: boolean) => void,
  onStarted: () => void,
): Promise<void> {
  if (!reference) return;
  const isStarted = (trip: Trip) =>
    trip.externalReferences?.some(({ id }) => id === reference.id) && trip.earliestValidFrom !== earliestValidFrom;
  setIsBusy(true);
  const answer = setValidFromToNow(reference.id);
  const outcome = await changeOwnData({
    send: () => answer,
    load: () => fetchActiveTrips(),
    isDone: ({ trips }) => trips.some(isStarted),
  });
  if (outcome.type === 'done') onStarted();
  else if (outcome.type !== 'left') whenBackendIsDone(answer).then(forceReloadActiveTrips);
  setIsBusy(false);
  if (outcome.type === 'done' || alertIfLoginEnded(ticketTexts('log_in_to_start'))) return;
  if (outcome.type === 'unclear') showAlert({ defaultText: ticketTexts('start_ticket_now_unclear') });
  if (outcome.type === 'failed')
    showAlert({ defaultText: ticketTexts('start_ticket_now_failed_generic_message'), error: outcome.error });
}
