import { useAtomValue } from 'jotai';
import { appStore } from '../../../core/state/appStore';
import { isPaymentOpen, lastAnswersAtom } from '../../../travel/orders/checkOrderStatus';
import { keptOrdersAtom } from '../../../travel/orders/keptOrders';

/** While this is true, nothing that costs money can be changed. */
export function useIsPaymentOpen(orderId: string): boolean {
  useAtomValue(keptOrdersAtom, { store: appStore });
  useAtomValue(lastAnswersAtom, { store: appStore });
  return isPaymentOpen(orderId);
}
