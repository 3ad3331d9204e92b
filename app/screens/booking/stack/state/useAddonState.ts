import { useAtomValue, useStore } from 'jotai';
import { useMemo } from 'react';
import { hasUnrefusedPayment } from '../../../../travel/orders/keptOrders';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import {
  type AddonState,
  addBicycles,
  addonAtom,
  createAddonStates,
  getAddonFromAddonList,
  legToUpdateAddonsAtom,
  previousAddonAtom,
  savingAtom,
} from './addonState';
import { partyAtom } from './offersState';
import { orderStateAtom } from './orderState';
import { useSaveAddons } from './useSaveAddons';

/** The chosen add-ons. Only one leg can be changed at a time, and `settleAddons` saves its changes in the order. */
export function useAddonState() {
  const addonState = useAtomValue(addonAtom);
  const previousAddonState = useAtomValue(previousAddonAtom);
  const pendingLegId = useAtomValue(legToUpdateAddonsAtom);
  const store = useStore();
  const saving = useSaveAddons();

  const operations = useMemo(() => {
    const { addUpdatedAddonsToOrder } = saving;
    const getLoadedOrder = () => {
      const state = store.get(orderStateAtom);
      return state.type === 'present' ? state.order : undefined;
    };
    return {
      /** Starts with the add-ons that the order offers and holds, and adds the bicycles from the search at once. */
      initiateAddonState(order: BookingDetails) {
        const saved = createAddonStates(order);
        const addons = hasUnrefusedPayment(order.id) ? saved : addBicycles(order, saved, store.get(partyAtom).addons);
        store.set(addonAtom, addons);
        store.set(previousAddonAtom, saved);
        store.set(legToUpdateAddonsAtom, undefined);
        const changed = addons.filter((addon, index) => addon.quantity !== saved[index]?.quantity);
        for (const legId of new Set(changed.map((addon) => addon.legId))) addUpdatedAddonsToOrder(order, addons, legId);
      },
      updateAddonState(changed: AddonState) {
        const pendingLeg = store.get(legToUpdateAddonsAtom);
        if (!getLoadedOrder() || (pendingLeg !== undefined && pendingLeg !== changed.legId)) return;
        store.set(legToUpdateAddonsAtom, changed.legId);
        store.set(addonAtom, (addons) =>
          addons.map((addon) => (getAddonFromAddonList([addon], changed) ? changed : addon)),
        );
      },
      /** Saves any waiting change. Resolves with whether the order holds everything that the screen shows. */
      async settleAddons(): Promise<boolean> {
        const { done } = store.get(savingAtom);
        if (done && !(await done)) return false;
        const legId = store.get(legToUpdateAddonsAtom);
        if (legId === undefined) return true;
        const order = getLoadedOrder();
        if (!order) return false;
        const addons = store.get(addonAtom);
        const saved = store.get(previousAddonAtom);
        const isChanged = addons.some(
          (addon) => addon.legId === legId && addon.quantity !== getAddonFromAddonList(saved, addon)?.quantity,
        );
        if (isChanged) return addUpdatedAddonsToOrder(order, addons, legId);
        store.set(legToUpdateAddonsAtom, undefined);
        return true;
      },
    };
  }, [store, saving]);
  return { addonState, previousAddonState, pendingLegId, ...saving, ...operations };
}
