import { navigationToPreviousStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { PaymentPhase } from '../outcome/createPaymentPhases';
import type { usePayment } from './usePayment';

export interface PaymentExitProps {
  onClose: () => void;
  /** Called when the order can't be paid any more and the traveller has been told. By default, leaves the stack. */
  onOrderEnded?: (() => void) | undefined;
}

interface RunningPayment {
  phase: PaymentPhase<unknown>;
  payment: Pick<ReturnType<typeof usePayment>['payment'], 'close'>;
}

/** The ways out of the drawer that a payment runs in. */
export function usePaymentExit({ phase, payment }: RunningPayment, { onClose, onOrderEnded }: PaymentExitProps) {
  const navigation = useNavigation();
  const leave = () => {
    onClose();
    if (onOrderEnded) onOrderEnded();
    else navigationToPreviousStack(navigation);
  };
  const close = () => {
    if (phase.name === 'ended') leave();
    else if (payment.close()) onClose();
  };
  return { leave, close };
}
