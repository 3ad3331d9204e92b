import { useAlertState } from '../../../components/dialogs/useAlertState';
import { useOneAtATime } from '../../../core/lifecycle/useOneAtATime';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Button } from '../../../design-system/Button';
import { AddOutline24Icon } from '../../../design-system/icons';
import { addNewPaymentCard } from '../api/paymentApi';
import type { PaymentCardRegistration } from '../api/paymentRecords';
import { paymentCardTexts } from './paymentCardTexts';
import { paymentMethodListTexts } from './paymentMethodListTexts';

interface AddNewCardButtonProps {
  userId: string;
  navigateToNetsTerminal: (registration: PaymentCardRegistration) => void;
}

/** Registers a new card and opens the card terminal for it. */
export function AddNewCardButton({ userId, navigateToNetsTerminal }: AddNewCardButtonProps) {
  const navigation = useNavigation();
  const { showAlert } = useAlertState();
  const { isBusy, run } = useOneAtATime();

  const addCard = async () => {
    try {
      const registration = await addNewPaymentCard(userId);
      if (navigation.isFocused()) navigateToNetsTerminal(registration);
    } catch (error) {
      showAlert({ defaultText: paymentCardTexts('error_adding_card'), error });
      remoteLogger.error(LogSource.PAYMENT, 'Payment: Error before navigating to nets terminal', { error });
    }
  };
  return (
    <Button
      variant="primary"
      size="lg"
      leftIcon={<AddOutline24Icon color="white" />}
      isLoading={isBusy}
      onPress={() => run(addCard)}
    >
      {paymentMethodListTexts('add_card')}
    </Button>
  );
}
