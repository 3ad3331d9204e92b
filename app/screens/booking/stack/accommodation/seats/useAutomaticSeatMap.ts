import { useIsFocused } from '@react-navigation/native';
import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { hasUnrefusedPayment } from '../../../../../travel/orders/keptOrders';
import { createPurchaseAtom, createPurchaseAtomFamily } from '../../state/createPurchaseAtom';
import { getHeldOrder, orderStateAtom } from '../../state/orderState';

/** Whether the seat map of the expanded leg covers the step. */
export const isSeatMapVisibleAtom = createPurchaseAtom<boolean>({ key: 'BookingSeatMap', default: false });

/** Per leg: whether the map has opened by itself, which it does only once. */
const isDoneAtom = createPurchaseAtomFamily<boolean>({ key: 'BookingSeatMapOpened', default: false });

const DELAY = 2000;

/**
 * Opens the seat map by itself after a delay, unless the traveller has gone to another leg or step by then. Returns
 * whether this is still to come.
 */
export function useAutomaticSeatMap(legId: string, isWanted: boolean): boolean {
  const isFocused = useIsFocused();
  const [isDone, setIsDone] = useAtom(isDoneAtom(legId));
  const setIsSeatMapVisible = useSetAtom(isSeatMapVisibleAtom);
  const orderId = getHeldOrder(useAtomValue(orderStateAtom))?.id ?? '';
  const isPending = isWanted && !isDone && !hasUnrefusedPayment(orderId);
  useEffect(() => {
    if (!isPending) return undefined;
    if (!isFocused) return setIsDone(true);
    const timer = setTimeout(() => {
      setIsDone(true);
      setIsSeatMapVisible(true);
    }, DELAY);
    return () => clearTimeout(timer);
  }, [isPending, isFocused, setIsDone, setIsSeatMapVisible]);
  return isPending;
}
