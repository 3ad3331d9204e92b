import { useAtomValue } from 'jotai';
import { appStore } from '../../core/state/appStore';
import { keptOrdersAtom } from './keptOrders';

/** Whether the order turned out to be paid after the traveller had left the payment. */
export const useIsOrderFoundPaid = (id: string | undefined): boolean =>
  useAtomValue(keptOrdersAtom, { store: appStore }).some(({ orderId, isFoundPaid }) => orderId === id && isFoundPaid);
