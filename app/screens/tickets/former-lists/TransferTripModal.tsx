/*
 * Runs the dialog for moving a ticket through the states open, loading, and then moved or failed.
 * A successful move isn't presented as finished until the trips have been reloaded, so the button
 * stays busy between the two. The stored state is combined with a live check of whether the ticket
 * is on this phone, which can turn a failure into a success.
 */
import { useState } from 'react';
import { ButtonPair } from '../../../components/buttons/ButtonPair';
import { DialogBox } from '../../../components/dialogs/DialogBox';
import { getTavoErrorMessageOrDefaultText } from '../../../core/http/TavoError';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { SuccessIllustration } from '../../../images/resultIllustrations';
import { MoveFailure, MoveMessage } from '../../../travel/trips/move-here/MoveMessage';
import { moveHereTexts as text } from '../../../travel/trips/move-here/moveHereTexts';
import { moveById, UnclearMove, useIsOnThisPhone } from '../../../travel/trips/move-here/moveToThisPhone';
import { useReloadedTrips } from '../../../travel/trips/trips-state/useReloadedTrips';

interface TransferTripModalProps {
  /** The trip's order id, or the id of an older ticket. */
  orderId: string;
  /**
   * Handed to moveById with the id, to tell a trip from an older ticket.
   */
  isTrip: boolean;
  isVisible: boolean;
  onClose: () => void;
  /** Reloads the list that opened the dialog. */
  refreshOrigin: () => void;
  setIsTicketOnCurrentDevice?: (isHere: boolean) => void;
}

/**
 * Only a failure carries data: its message, and whether the outcome of the move is unknown.
 */
type State = { type: 'open' | 'loading' | 'moved' } | { type: 'failed'; message: string; isUnclear: boolean };

/** Asks whether to move a ticket to this phone, moves it and shows the result. */
export function TransferTripModal({
  orderId,
  isTrip,
  isVisible,
  onClose,
  refreshOrigin,
  setIsTicketOnCurrentDevice,
}: TransferTripModalProps) {
  const [state, setState] = useState<State>({ type: 'open' });
  // The hook is given true only once the move has succeeded; its answer then ends the busy phase.
  const isReloaded = useReloadedTrips(state.type === 'moved');
  // In the state moved with isReloaded false, the dialog still shows the question and a loading
  // button. When isReloaded turns true, isBusy becomes false and isOver true in the same render.
  const isBusy = state.type === 'loading' || (state.type === 'moved' && !isReloaded);
  // After a timeout the ticket may still have moved.
  const isHere = useIsOnThisPhone(orderId);
  const isOver = state.type === 'failed' || (state.type === 'moved' && isReloaded);

  // Resets only a finished dialog, so that it asks again next time. Closing during a move leaves
  // the state alone, because the request is still running and will set the result.
  const close = () => {
    if (isOver) setState({ type: 'open' });
    onClose();
  };
  const move = async () => {
    setState({ type: 'loading' });
    try {
      // A false answer means that nothing was moved and nothing failed, so the dialog returns to
      // its question without reloading anything.
      if (!(await moveById(orderId, isTrip))) return setState({ type: 'open' });
      refreshOrigin();
      setIsTicketOnCurrentDevice?.(true);
      setState({ type: 'moved' });
    } catch (error) {
      refreshOrigin(); // the request may have succeeded although its response was lost
      const message = getTavoErrorMessageOrDefaultText(text('transfer_trip_failed_text'), error);
      // The error's class, not its message, decides whether the failure is presented as unclear.
      setState({ type: 'failed', message, isUnclear: error instanceof UnclearMove });
    }
  };

  // A failure is shown only while the ticket isn't on this phone. If a move times out but the
  // ticket turns up here, isOver is still true and the success picture takes the place of the
  // error. The button for declining disappears once the move starts, and the main button then
  // closes the dialog when it is over.
  return (
    <DialogBox isVisible={isVisible} onClose={close}>
      {state.type === 'failed' && !isHere ? (
        <MoveFailure {...state} />
      ) : isOver ? (
        <Box alignItems="center" accessibilityLiveRegion="polite">
          <SuccessIllustration width="36%" />
          <MoveMessage heading={text('transfer_trip_success')} />
        </Box>
      ) : (
        <MoveMessage
          heading={text('trip_on_other_device_text')}
          message={text('trip_on_other_device_modal_info_text')}
        />
      )}
      <ButtonPair marginTop={4}>
        {isOver || isBusy ? null : (
          <Button variant="tertiary" size="lg" onPress={close}>
            {text('no_thanks')}
          </Button>
        )}
        <Button variant="primary" size="lg" isLoading={isBusy} onPress={isOver ? close : move}>
          {text(isOver ? 'close' : 'transfer_trip_button_text')}
        </Button>
      </ButtonPair>
    </DialogBox>
  );
}
