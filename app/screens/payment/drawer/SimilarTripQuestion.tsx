import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { TicketsStackRoute } from '../../../core/navigation/routes/TicketsStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { SimilarTripModal } from './SimilarTripModal';
import type { SimilarTripWarning } from './useSimilarTripWarning';

interface SimilarTripQuestionProps {
  warning: SimilarTripWarning;
  onContinuePurchase: () => void;
  /** Closes the payment: the traveller goes to the ticket bought earlier. */
  onClose: () => void;
}

/** Lets the traveller decide about the warning. */
export function SimilarTripQuestion({ warning, onContinuePurchase, onClose }: SimilarTripQuestionProps) {
  const navigation = useNavigation();
  return (
    <SimilarTripModal
      isVisible={warning.isOpen}
      reason={warning.reason}
      onClose={warning.close}
      onContinuePurchase={() => {
        warning.dismiss();
        onContinuePurchase();
      }}
      onGoToTicket={() => {
        warning.close();
        onClose();
        navigation.navigate(MainAppRoute.TICKETS_STACK, { screen: TicketsStackRoute.MY_TRIPS });
      }}
    />
  );
}
