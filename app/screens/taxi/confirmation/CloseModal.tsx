import { DialogBoxWithTwoButtons } from '../../../components/dialogs/DialogBoxWithTwoButtons';
import { taxiTexts } from '../taxiTexts';

interface CloseModalProps {
  isVisible: boolean;
  /** Gives up the order. */
  onPressButton: () => void;
  onPressCloseModal: () => void;
}

export const CloseModal = ({ isVisible, onPressButton, onPressCloseModal }: CloseModalProps) => (
  <DialogBoxWithTwoButtons
    isVisible={isVisible}
    onClose={onPressCloseModal}
    header={taxiTexts('cancelOrderHeader')}
    text={taxiTexts('cancelOrder')}
    primaryButtonText={taxiTexts('cancelOrderButtonPrimary')}
    onPrimaryButtonPressed={onPressButton}
    secondaryButtonText={taxiTexts('cancelOrderButtonSecondary')}
    onSecondaryButtonPressed={onPressCloseModal}
  />
);
