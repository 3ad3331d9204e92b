import { useAtomValue, useStore } from 'jotai';
import { useMemo } from 'react';
import { GlobalStateKeys } from '../../../../core/state/GlobalStateKeys';
import { isTavoBus } from '../../../../travel/legs/isTavoBus';
import { canHaveAddon } from '../../../../travel/orders/journeyRecords';
import { hasOpenPayment } from '../../../../travel/orders/keptOrders';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { type AddonType, isBicycleSelected, numberOfBicycles } from '../../../../travel/passengers/AddonType';
import { getAllLegsInOrder } from '../../bookingLabels';
import { addonStateTexts } from '../bookingStackTexts';
import { createPurchaseAtom } from './createPurchaseAtom';
import { partyAtom } from './offersState';
import { getHeldOrder, orderStateAtom, useUpdateOrder } from './orderState';
import { useOrderFailure } from './useOrderFailure';

type LegAddon = BookingDetails['journeys'][number]['segments'][number]['legs'][number]['availableLegAddons'][number];

/** One add-on that a leg offers, and how many are wanted. */
export interface AddonState extends Pick<LegAddon, 'name' | 'price' | 'limit' | 'description' | 'type' | 'status'> {
  segmentId: string;
  /** The id of the leg in its itinerary. */
  legId: string;
  addonId: string;
  quantity: number;
}

/** As shown and edited. */
export const addonAtom = createPurchaseAtom<AddonState[]>({ key: GlobalStateKeys.Addon, default: [] });
/** As last saved on the order. */
export const previousAddonAtom = createPurchaseAtom<AddonState[]>({ key: GlobalStateKeys.PreviousAddon, default: [] });
/** The leg whose change waits to be saved; the others take none meanwhile. */
export const legToUpdateAddonsAtom = createPurchaseAtom<string | undefined>({
  key: GlobalStateKeys.LegToUpdateAddons,
  default: undefined,
});

/** The newest change on its way to the order, with whether it went well. */
const savingAtom = createPurchaseAtom<{ done?: Promise<boolean> }>({ key: 'AddonSaving', default: {} });

export const getAddonFromAddonList = (list: AddonState[], { legId, addonId }: AddonState): AddonState | undefined =>
  list.find((addon) => addon.legId === legId && addon.addonId === addonId);

export const shouldPreselectBicycle = (
  { type, status }: Pick<LegAddon, 'type' | 'status'>,
  plannerAddons: AddonType[],
  hasSingleTavoBusLeg: boolean,
): boolean => hasSingleTavoBusLeg && type === 'BIKE' && isBicycleSelected(plannerAddons) && canHaveAddon({ status });

export const getBicycleQuantity = (
  addon: Pick<LegAddon, 'type' | 'status'>,
  plannerAddons: AddonType[],
  hasSingleTavoBusLeg: boolean,
): number => (shouldPreselectBicycle(addon, plannerAddons, hasSingleTavoBusLeg) ? numberOfBicycles(plannerAddons) : 0);

/** What each leg offers, in the quantities that the order holds. */
const createAddonStates = ({ journeys }: BookingDetails): AddonState[] =>
  journeys
    .flatMap(({ segments }) => segments)
    .flatMap(({ id: segmentId, legs }) =>
      legs.flatMap(({ originalLeg, availableLegAddons, selectedLegAddons }) =>
        availableLegAddons.map(({ id: addonId, name, price, limit, description, type, status }) => ({
          ...{ segmentId, legId: originalLeg.id, addonId, name, price, limit, description, type, status },
          quantity: selectedLegAddons.find(({ id }) => id === addonId)?.quantity ?? 0,
        })),
      ),
    );

/** Brings the bicycles of the search along where nobody has chosen any yet. */
function addBicycles(order: BookingDetails, addons: AddonState[], plannerAddons: AddonType[]): AddonState[] {
  const hasSingleTavoBusLeg =
    getAllLegsInOrder(order).filter((leg) => 'operator' in leg && isTavoBus(leg.operator)).length === 1;
  return addons.map((addon) => {
    const wanted = getBicycleQuantity(addon, plannerAddons, hasSingleTavoBusLeg);
    return addon.quantity > 0 ? addon : { ...addon, quantity: Math.min(wanted, addon.limit ?? wanted) };
  });
}

/** Shows what the order turns out to hold, such as after a change whose answer was lost. What is being changed stays. */
export function followAddonsOfOrder({ get, set }: ReturnType<typeof useStore>, order: BookingDetails): void {
  const saved = get(previousAddonAtom);
  if (saved.length === 0 || get(legToUpdateAddonsAtom) !== undefined || get(savingAtom).done) return;
  const held = createAddonStates(order);
  if (held.every((addon) => getAddonFromAddonList(saved, addon)?.quantity === addon.quantity)) return;
  set(addonAtom, held);
  set(previousAddonAtom, held);
}

export function useAddonState() {
  const addonState = useAtomValue(addonAtom);
  const previousAddonState = useAtomValue(previousAddonAtom);
  const store = useStore();
  const { updateAddonsOnOrder } = useUpdateOrder();
  const pendingLegId = useAtomValue(legToUpdateAddonsAtom);
  const showOrderFailure = useOrderFailure();

  const operations = useMemo(() => {
    const getLoadedOrder = () => {
      const state = store.get(orderStateAtom);
      return state.type === 'present' ? state.order : undefined;
    };
    const isHeld = ({ id }: BookingDetails) => getHeldOrder(store.get(orderStateAtom))?.id === id;

    /** Puts a leg's add-ons on the order in place of those before; gives whether that went well. */
    const save = async (order: BookingDetails, addons: AddonState[], legId: string) => {
      const wanted = addons
        .filter((addon) => addon.legId === legId && addon.quantity > 0)
        .map(({ addonId: id, name, quantity, price, type }) => ({ id, name, quantity, price, type }));
      try {
        await updateAddonsOnOrder(order, legId, wanted);
        if (!isHeld(order)) return false;
        store.set(previousAddonAtom, (saved) =>
          addons.map((addon) => (addon.legId === legId ? addon : (getAddonFromAddonList(saved, addon) ?? addon))),
        );
        store.set(legToUpdateAddonsAtom, undefined);
        return true;
      } catch (error) {
        if (!isHeld(order)) return false;
        store.set(legToUpdateAddonsAtom, undefined);
        const restore = () => store.set(addonAtom, store.get(previousAddonAtom));
        showOrderFailure(error, addonStateTexts('error_alert'), restore);
        return false;
      }
    };

    const addUpdatedAddonsToOrder = (order: BookingDetails, addons: AddonState[], legId: string) => {
      const done = save(order, addons, legId).finally(() => {
        if (store.get(savingAtom).done === done) store.set(savingAtom, {});
      });
      store.set(savingAtom, { done });
      return done;
    };

    return {
      addUpdatedAddonsToOrder,
      /** Starts from what the order offers and holds; bicycles that were part of the search are put on it at once. */
      initiateAddonState(order: BookingDetails) {
        const saved = createAddonStates(order);
        const addons = hasOpenPayment(order.id) ? saved : addBicycles(order, saved, store.get(partyAtom).addons);
        store.set(addonAtom, addons);
        store.set(previousAddonAtom, saved);
        store.set(legToUpdateAddonsAtom, undefined);
        const legIds = addons
          .filter((addon, index) => addon.quantity !== saved[index]?.quantity)
          .map(({ legId }) => legId);
        for (const legId of new Set(legIds)) addUpdatedAddonsToOrder(order, addons, legId);
      },
      updateAddonState(changed: AddonState) {
        const pendingLeg = store.get(legToUpdateAddonsAtom);
        if (!getLoadedOrder() || (pendingLeg !== undefined && pendingLeg !== changed.legId)) return;
        store.set(legToUpdateAddonsAtom, changed.legId);
        store.set(addonAtom, (addons) =>
          addons.map((addon) => (getAddonFromAddonList([addon], changed) ? changed : addon)),
        );
      },
      /** Saves a change that still waits. Gives whether the order holds all that the screen shows. */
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
      /** Takes every add-on off the order, those that are on their way to it, too. An open payment is for all of them. */
      async resetAddons() {
        const order = getHeldOrder(store.get(orderStateAtom));
        const chosen = [...store.get(addonAtom), ...store.get(previousAddonAtom)].filter(
          ({ quantity }) => quantity > 0,
        );
        store.set(legToUpdateAddonsAtom, undefined);
        if (!order || hasOpenPayment(order.id)) return;
        try {
          await Promise.all(
            [...new Set(chosen.map(({ legId }) => legId))].map((legId) => updateAddonsOnOrder(order, legId, [])),
          );
        } catch (error) {
          if (isHeld(order)) showOrderFailure(error, addonStateTexts('error_alert'));
        }
      },
    };
  }, [store, updateAddonsOnOrder, showOrderFailure]);
  return { addonState, previousAddonState, pendingLegId, ...operations };
}
