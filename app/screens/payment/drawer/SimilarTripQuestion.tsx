import { useRef } from 'react';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { TicketsStackRoute } from '../../../core/navigation/routes/TicketsStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { SimilarTripModal } from './SimilarTripModal';
import type { SimilarTripWarning } from './useSimilarTripWarning';

interface SimilarTripQuestionProps {
  warning: Omit<SimilarTripWarning, 'check'>;
  onContinuePurchase: () => void;
  /** Closes the payment when the traveller opens the earlier ticket. */
  onClose: () => void;
}

/** Asks whether to buy a similar trip all the same. */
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
      // On iPhones, a payment sheet above this question would close together with it.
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
