import { DialogBoxWithTwoButtons } from '../../../components/dialogs/DialogBoxWithTwoButtons';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { changeOwnData } from '../../../core/session/changeOwnData';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { deletePaymentCard, getPaymentCards } from '../api/paymentApi';
import { paymentCardTexts } from './paymentCardTexts';

interface DeleteCardModalProps {
  /** The dialog is open while this is set. */
  storedPaymentTypeId: string | undefined;
  onClose: () => void;
  reloadPaymentCards: () => void;
}

export function DeleteCardModal({ storedPaymentTypeId, onClose, reloadPaymentCards }: DeleteCardModalProps) {
  const { showAlert } = useAlertState();
  const deleteCard = async () => {
    if (!storedPaymentTypeId) return; // the dialog is closing
    onClose();
    const userId = String(appStore.get(userIdAtom));
    const outcome = await changeOwnData({
      send: () => deletePaymentCard(userId, storedPaymentTypeId),
      load: () => getPaymentCards(userId),
      isDone: (now) => !now.some(({ paymentAgreementId }) => paymentAgreementId === storedPaymentTypeId),
    });
    if (outcome.type === 'done') reloadPaymentCards();
    else if (outcome.type !== 'left')
      showAlert({ defaultText: paymentCardTexts('error_deleting_card'), error: outcome.error });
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
