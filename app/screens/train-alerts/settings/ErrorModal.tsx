import { DialogBox } from '../../../components/dialogs/DialogBox';
import { pushSubscriptionTexts as text } from '../pushSubscriptionTexts';

interface ErrorModalProps {
  isVisible: boolean;
  onClose: () => void;
}

/** Says that the change couldn't be saved. */
export const ErrorModal = ({ isVisible, onClose }: ErrorModalProps) => (
  <DialogBox
    isVisible={isVisible}
    onClose={onClose}
    header={text('something_went_wrong')}
    text={text('try_again_later')}
    contentStyle={{ textAlign: 'center' }}
    primaryButtonText="OK"
    onPrimaryButtonPressed={onClose}
  />
);
