import { showAlert } from '../../../components/dialogs/useAlertState';
import { changeOwnData } from '../../../core/session/changeOwnData';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { fetchActiveTrips } from '../api/fetchActiveTrips';
import { setValidFromToNow } from '../api/ticketActionsApi';
import { ticketTexts } from '../ticketTexts';
import type { Trip } from '../trip';
import { forceReloadActiveTrips } from '../trips-state/activeTrips';

/** Lets a ticket from another traveller begin now instead of later. */
export async function startTicketNowAction(
  { externalReferences: [reference] = [], earliestValidFrom }: Pick<Trip, 'externalReferences' | 'earliestValidFrom'>,
  setIsBusy: (isBusy: boolean) => void,
  onStarted: () => void,
): Promise<void> {
  if (!reference) return;
  const isStarted = (trip: Trip) =>
    trip.externalReferences?.some(({ id }) => id === reference.id) && trip.earliestValidFrom !== earliestValidFrom;
  setIsBusy(true);
  await changeOwnData({
    send: () => setValidFromToNow(reference.id),
    load: () => fetchActiveTrips(),
    isDone: ({ trips }) => trips.some(isStarted),
    done: onStarted,
    failed: (error) => {
      forceReloadActiveTrips();
      showAlert({ defaultText: ticketTexts('start_ticket_now_failed_generic_message'), error });
    },
    unclear: (answered) => {
      answered.then(forceReloadActiveTrips);
      showAlert({ defaultText: ticketTexts('start_ticket_now_unclear') });
    },
    left: doNothingAndReturnUndefined,
  });
  setIsBusy(false);
}
