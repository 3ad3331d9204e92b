import { DialogBoxWithTwoButtons } from '../../../components/dialogs/DialogBoxWithTwoButtons';
import { taxiConfirmationTexts } from './taxiConfirmationTexts';

interface CloseModalProps {
  isVisible: boolean;
  /** Cancels the order. */
  onPressButton: () => void;
  onPressCloseModal: () => void;
}

export const CloseModal = ({ isVisible, onPressButton, onPressCloseModal }: CloseModalProps) => (
  <DialogBoxWithTwoButtons
    isVisible={isVisible}
    onClose={onPressCloseModal}
    header={taxiConfirmationTexts('cancelOrderHeader')}
    text={taxiConfirmationTexts('cancelOrder')}
    primaryButtonText={taxiConfirmationTexts('cancelOrderButtonPrimary')}
    onPrimaryButtonPressed={onPressButton}
    secondaryButtonText={taxiConfirmationTexts('cancelOrderButtonSecondary')}
    onSecondaryButtonPressed={onPressCloseModal}
  />
);
