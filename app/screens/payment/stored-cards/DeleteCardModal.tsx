import { DialogBoxWithTwoButtons } from '../../../components/dialogs/DialogBoxWithTwoButtons';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { changeOwnData } from '../../../core/session/changeOwnData';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { deletePaymentCard, getPaymentCards } from '../api/paymentApi';
import { paymentCardTexts } from './paymentCardTexts';

interface DeleteCardModalProps {
  /** The dialog is open while there is one. */
  storedPaymentTypeId: string | undefined;
  onClose: () => void;
  reloadPaymentCards: () => void;
}

export function DeleteCardModal({ storedPaymentTypeId, onClose, reloadPaymentCards }: DeleteCardModalProps) {
  const { showAlert } = useAlertState();
  const deleteCard = () => {
    if (!storedPaymentTypeId) return; // the dialog is on its way out
    onClose();
    const userId = String(appStore.get(userIdAtom));
    changeOwnData({
      send: () => deletePaymentCard(userId, storedPaymentTypeId),
      load: () => getPaymentCards(userId),
      isDone: (now) => !now.some(({ paymentAgreementId }) => paymentAgreementId === storedPaymentTypeId),
      done: reloadPaymentCards,
      failed: (error) => showAlert({ defaultText: paymentCardTexts('error_deleting_card'), error }),
      left: doNothingAndReturnUndefined,
    });
  };
  return (
    <DialogBoxWithTwoButtons
      isVisible={storedPaymentTypeId !== undefined}
      header={paymentCardTexts('delete_card')}
      text={paymentCardTexts('delete_card_prompt')}
      onClose={onClose}
      primaryButtonText={paymentCardTexts('delete_card')}
      onPrimaryButtonPressed={deleteCard}
      secondaryButtonText={paymentCardTexts('cancel')}
      onSecondaryButtonPressed={onClose}
    />
  );
}
