import { useAtomValue } from 'jotai';
import { appStore } from '../../../core/state/appStore';
import { lastAnswersAtom } from '../../../travel/orders/askOrder';
import { hasOpenPayment, keptOrdersAtom } from '../../../travel/orders/keptOrders';

/**
 * Whether a payment of the order may still go through, so that nothing that costs money can be changed. One that was refused
 * in another app ends that as soon as the order says so.
 */
export function useIsPaymentOpen(orderId: string): boolean {
  useAtomValue(keptOrdersAtom, { store: appStore });
  const answers = useAtomValue(lastAnswersAtom, { store: appStore });
  return hasOpenPayment(orderId) && answers[orderId] !== 'unpaid';
}
