import { useAtomValue, useStore } from 'jotai';
import { useEffect } from 'react';
import { followPlacesOfOrder } from './state/accommodationState';
import { followAddonsOfOrder } from './state/addonState';
import { orderStateAtom } from './state/orderState';

/** Keeps what the steps say true: only the order knows which changes have reached it. */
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
