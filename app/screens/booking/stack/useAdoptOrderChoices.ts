import { useAtomValue, useStore } from 'jotai';
import { useEffect } from 'react';
import { followPlacesOfOrder } from './state/accommodationState';
import { followAddonsOfOrder } from './state/addonState';
import { orderStateAtom } from './state/orderState';

/** Updates the steps from the order, because only the order shows what was really saved. */
export function useAdoptOrderChoices(): void {
  const state = useAtomValue(orderStateAtom);
  const store = useStore();
  const order = state.type === 'present' ? state.order : undefined;
  useEffect(() => {
    if (!order) return;
    followPlacesOfOrder(store, order);
    followAddonsOfOrder(store, order);
  }, [order, store]);
}
