import { useAtomValue, useStore } from 'jotai';
import { useEffect } from 'react';
import { syncPlacesFromOrder } from './state/accommodationState';
import { syncAddonsFromOrder } from './state/addonState';
import { orderStateAtom } from './state/orderState';

/** Updates the steps from the order, because only the order shows what was really saved. */
export function useSyncChoicesFromOrder(): void {
  const state = useAtomValue(orderStateAtom);
  const store = useStore();
  const order = state.type === 'present' ? state.order : undefined;
  useEffect(() => {
    if (!order) return;
    syncPlacesFromOrder(store, order);
    syncAddonsFromOrder(store, order);
  }, [order, store]);
}
