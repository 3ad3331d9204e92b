import { DialogBoxWithTwoButtons } from '../../components/dialogs/DialogBoxWithTwoButtons';
import { seatCancellationTexts as text } from './seatCancellationTexts';

interface CancellationQuestionProps {
  isVisible: boolean;
  isCancelling?: boolean;
  onKeep: () => void;
  onCancel: () => void;
}

/** The question before a reserved seat is cancelled. */
export const CancellationQuestion = ({
  isVisible,
  isCancelling = false,
  onKeep,
  onCancel,
}: CancellationQuestionProps) => (
  <DialogBoxWithTwoButtons
    isVisible={isVisible}
    header={text('cancel_seat_reservation_alert_title')}
    text={text('cancel_seat_reservation_alert_message')}
    secondaryButtonText={text('alert_negative_button')}
    secondaryButtonIsDisabled={isCancelling}
    onSecondaryButtonPressed={onKeep}
    primaryButtonText={text('alert_positive_button')}
    onPrimaryButtonPressed={onCancel}
    primaryButtonIsLoading={isCancelling}
  />
);
