import { useEffect, useEffectEvent, useState } from 'react';
import { ButtonPair } from '../../../components/buttons/ButtonPair';
import { alertIfLoginEnded } from '../../../components/dialogs/alertIfLoginEnded';
import { DialogBox } from '../../../components/dialogs/DialogBox';
import { getTavoErrorMessageOrDefaultText } from '../../../core/http/TavoError';
import { Button } from '../../../design-system/Button';
import { useForceReloadActiveTripsRemotely } from '../trips-state/activeTrips';
import { MoveFailure, MoveMessage } from './MoveMessage';
import { moveHereTexts as text } from './moveHereTexts';
import { getItemId, moveToThisPhone, UnclearMove, useIsOnThisPhone } from './moveToThisPhone';
import type { TransferTicketState } from './useTransferTicket';

interface TransferTicketModalProps {
  transferTicket: TransferTicketState;
  updateTransferModal: (state: TransferTicketState) => void;
}

/** Asks whether a ticket shall move to this phone, and moves it. */
export function TransferTicketModal({ transferTicket, updateTransferModal }: TransferTicketModalProps) {
  const reloadActiveTrips = useForceReloadActiveTripsRemotely();
  const isVisible = transferTicket.state !== 'closed' && transferTicket.state !== 'success';
  const [shown, setShown] = useState(transferTicket); // keeps the content while the dialog closes
  if (isVisible && shown !== transferTicket) setShown(transferTicket);
  const { state, ticket, message, isUnclear } = shown;

  const isHere = useIsOnThisPhone(transferTicket.ticket ? getItemId(transferTicket.ticket) : '');
  const hasMoved = transferTicket.state === 'error' && isHere;
  const tellMoved = useEffectEvent(() => updateTransferModal({ ...transferTicket, state: 'success' }));
  useEffect(() => {
    if (hasMoved) tellMoved(); // only the answer was late
  }, [hasMoved]);

  const close = () => {
    if (transferTicket.state !== 'loading') updateTransferModal({ state: 'closed' });
  };
  const move = async () => {
    if (!ticket) return;
    updateTransferModal({ ...transferTicket, state: 'loading' });
    try {
      const isMoved = await moveToThisPhone(ticket);
      reloadActiveTrips();
      updateTransferModal(isMoved ? { state: 'success', ticket } : { state: 'closed' });
      if (!isMoved) alertIfLoginEnded(text('log_in_to_move'));
    } catch (error) {
      if (alertIfLoginEnded(text('log_in_to_move'))) return updateTransferModal({ state: 'closed' });
      reloadActiveTrips(); // perhaps only the answer was lost
      const reason = getTavoErrorMessageOrDefaultText(text('transfer_trip_failed_text'), error);
      updateTransferModal({ state: 'error', ticket, message: reason, isUnclear: error instanceof UnclearMove });
    }
  };

  return (
    <DialogBox isVisible={isVisible} onClose={close}>
      {state === 'error' && message ? (
        <MoveFailure message={message} isUnclear={isUnclear} />
      ) : (
        <MoveMessage
          heading={text('trip_on_other_device_text')}
          message={text('trip_on_other_device_modal_info_text')}
        />
      )}
      <ButtonPair marginTop={4}>
        {state === 'open' ? (
          <Button variant="tertiary" size="lg" onPress={close}>
            {text('no_thanks')}
          </Button>
        ) : null}
        <Button variant="primary" size="lg" isLoading={state === 'loading'} onPress={state === 'open' ? move : close}>
          {text(state === 'open' ? 'transfer_trip_button_text' : 'close')}
        </Button>
      </ButtonPair>
    </DialogBox>
  );
}
