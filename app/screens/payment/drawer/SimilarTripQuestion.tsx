import { useRef } from 'react';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { TicketsStackRoute } from '../../../core/navigation/routes/TicketsStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { SimilarTripModal } from './SimilarTripModal';
import type { SimilarTripWarning } from './useSimilarTripWarning';

interface SimilarTripQuestionProps {
  warning: Omit<SimilarTripWarning, 'check'>;
  onContinuePurchase: () => void;
  /** Closes the payment: the traveller goes to the ticket bought earlier. */
  onClose: () => void;
}

/** Lets the traveller decide about the warning. */
export function SimilarTripQuestion({ warning, onContinuePurchase, onClose }: SimilarTripQuestionProps) {
  const navigation = useNavigation();
  const isContinuing = useRef(false);
  return (
    <SimilarTripModal
      isVisible={warning.isOpen}
      reason={warning.reason}
      onClose={warning.close}
      onContinuePurchase={() => {
        isContinuing.current = true;
        warning.dismiss();
      }}
      // On iPhones a payment sheet on top of the question would go away with it.
      onModalHide={() => {
        if (isContinuing.current) onContinuePurchase();
        isContinuing.current = false;
      }}
      onGoToTicket={() => {
        warning.close();
        onClose();
        navigation.navigate(MainAppRoute.TICKETS_STACK, { screen: TicketsStackRoute.MY_TRIPS });
      }}
    />
  );
}
