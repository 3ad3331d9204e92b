import { useStore } from 'jotai';
import { useMemo } from 'react';
import { hasUnrefusedPayment } from '../../../../travel/orders/keptOrders';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { addonStateTexts } from '../bookingStackTexts';
import {
  type AddonState,
  addonAtom,
  getAddonFromAddonList,
  legToUpdateAddonsAtom,
  previousAddonAtom,
  savingAtom,
} from './addonState';
import { getHeldOrder, isHeldOrder, orderStateAtom, useUpdateOrder } from './orderState';
import { useOrderFailure } from './useOrderFailure';

/** Saves add-ons in the order, and tells the traveller if that fails. */
export function useSaveAddons() {
  const store = useStore();
  const { updateAddonsOnOrder } = useUpdateOrder();
  const showOrderFailure = useOrderFailure();

  return useMemo(() => {
    /** Replaces the add-ons of a leg in the order. Resolves with whether that worked. */
    const save = async (order: BookingDetails, addons: AddonState[], legId: string) => {
      const wanted = addons
        .filter((addon) => addon.legId === legId && addon.quantity > 0)
        .map(({ addonId: id, name, quantity, price, type }) => ({ id, name, quantity, price, type }));
      try {
        await updateAddonsOnOrder(order, legId, wanted);
        if (!isHeldOrder(store, order.id)) return false;
        store.set(previousAddonAtom, (saved) =>
          addons.map((addon) => (addon.legId === legId ? addon : (getAddonFromAddonList(saved, addon) ?? addon))),
        );
        store.set(legToUpdateAddonsAtom, undefined);
        return true;
      } catch (error) {
        if (!isHeldOrder(store, order.id)) return false;
        store.set(legToUpdateAddonsAtom, undefined);
        const restore = () => store.set(addonAtom, store.get(previousAddonAtom));
        showOrderFailure(order.id, error, addonStateTexts('error_alert'), restore);
        return false;
      }
    };

    return {
      addUpdatedAddonsToOrder(order: BookingDetails, addons: AddonState[], legId: string): Promise<boolean> {
        const done = save(order, addons, legId).finally(() => {
          if (store.get(savingAtom).done === done) store.set(savingAtom, {});
        });
        store.set(savingAtom, { done });
        return done;
      },
      /** Removes all add-ons from the order, even those still being saved. Keeps them while a payment is open. */
      async resetAddons(): Promise<void> {
        const order = getHeldOrder(store.get(orderStateAtom));
        const chosen = [...store.get(addonAtom), ...store.get(previousAddonAtom)].filter(
          ({ quantity }) => quantity > 0,
        );
        store.set(legToUpdateAddonsAtom, undefined);
        if (!order || hasUnrefusedPayment(order.id)) return;
        try {
          await Promise.all(
            [...new Set(chosen.map(({ legId }) => legId))].map((legId) => updateAddonsOnOrder(order, legId, [])),
          );
        } catch (error) {
          showOrderFailure(order.id, error, addonStateTexts('error_alert'));
        }
      },
    };
  }, [store, updateAddonsOnOrder, showOrderFailure]);
}
