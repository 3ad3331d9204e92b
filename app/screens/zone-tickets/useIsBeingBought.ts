import { useAtomValue } from 'jotai';
import { appStore } from '../../core/state/appStore';
import { keptOrdersAtom } from '../../travel/orders/keptOrders';
import type { PurchaseState } from '../period-purchase/order/usePurchase';

/** True from the press until no payment is open. Otherwise, the suggested ticket follows the traveller's position. */
export function useIsBeingBought({ isBusy, isPaymentOpen, drawer }: PurchaseState): boolean {
  const id = drawer.purchase?.order.id;
  const keptOrders = useAtomValue(keptOrdersAtom, { store: appStore });
  return isBusy || isPaymentOpen || keptOrders.some(({ orderId, isRefused }) => orderId === id && !isRefused);
}
