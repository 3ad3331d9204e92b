import { useAtomValue } from 'jotai';
import { appStore } from '../../../core/state/appStore';
import { isPaymentOpen, lastAnswersAtom } from '../../../travel/orders/askOrder';
import { keptOrdersAtom } from '../../../travel/orders/keptOrders';

/** Nothing that costs money can be changed meanwhile. */
export function useIsPaymentOpen(orderId: string): boolean {
  useAtomValue(keptOrdersAtom, { store: appStore });
  useAtomValue(lastAnswersAtom, { store: appStore });
  return isPaymentOpen(orderId);
}
