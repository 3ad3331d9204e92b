import type { OrderToPay } from '../../../travel/orders/keptOrders';
import type { InitiatePaymentEnturWithAction } from '../api/paymentRecords';
import type { PaymentPhase } from '../outcome/createPaymentPhases';
import { PerformAction } from '../perform/PerformAction';
import { ExecutingPayment } from './ExecutingPayment';
import { CheckingPayment, OrderEnded, UnclearPayment } from './paymentViews';
import type { usePayment } from './usePayment';

export interface PaymentProgressProps {
  phase: PaymentPhase<InitiatePaymentEnturWithAction>;
  payment: Pick<ReturnType<typeof usePayment>['payment'], 'report' | 'checkAgain' | 'close'>;
  order: OrderToPay;
  onOrderEnded: () => void;
}

/** Whether the traveller still chooses how to pay, or has just pressed the button. */
export const isBeforePayment = ({ name }: PaymentPhase<unknown>): boolean => name === 'choosing' || name === 'starting';

/** What the drawer shows once the payment has started, up to its end. */
export function PaymentProgress({ phase, payment, order, onOrderEnded }: PaymentProgressProps) {
  switch (phase.name) {
    case 'acting':
      return (
        <PerformAction
          {...phase.action}
          bookingId={order.orderId}
          onSuccess={() => payment.report('success')}
          onError={(message, isCancelled) => payment.report(isCancelled ? 'refusal' : 'unclear', message)}
          onLostTouch={() => payment.report('unclear')}
        />
      );
    case 'completing':
    case 'paid':
      return <ExecutingPayment />;
    case 'checking':
      return <CheckingPayment />;
    case 'unknown':
      return <UnclearPayment onCheckAgain={payment.checkAgain} />;
    case 'ended':
      return <OrderEnded onLeave={onOrderEnded} />;
    default:
      return null;
  }
}
