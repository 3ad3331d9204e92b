import { useAtomValue, useStore } from 'jotai';
import { useMemo } from 'react';
import { useAlertState } from '../../../../components/dialogs/useAlertState';
import { GlobalStateKeys } from '../../../../core/state/GlobalStateKeys';
import { createTextWithBundle } from '../../../../core/texts/createTextWithBundle';
import { isTavoBus } from '../../../../travel/legs/isTavoBus';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { type AddonType, isBicycleSelected, numberOfBicycles } from '../../../../travel/passengers/AddonType';
import { useTravelPlannerPassengers } from '../../../../travel/passengers/planner-passengers/useTravelPlannerPassengers';
import { getAllLegsInOrder } from '../../summary/itineraryTexts';
import { createPurchaseAtom } from './createPurchaseAtom';
import { getHeldOrder, orderStateAtom, useUpdateOrder } from './orderState';

const addonStateTexts = createTextWithBundle({
  error_alert: {
    no: 'Her gikk noe galt, vennligst prøv igjen.',
    sv: 'Här gick något fel, vänligen försök igen.',
    en: 'Something went wrong, please try again.',
  },
});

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

const isSame = (one: AddonState, other: AddonState) => one.addonId === other.addonId && one.legId === other.legId;

export const shouldPreselectBicycle = (
  { type, status }: Pick<LegAddon, 'type' | 'status'>,
  plannerAddons: AddonType[],
  hasSingleTavoBusLeg: boolean,
): boolean =>
  hasSingleTavoBusLeg &&
  type === 'BIKE' &&
  isBicycleSelected(plannerAddons) &&
  status !== 'UNAVAILABLE' &&
  status !== 'SOLD_OUT';

export const getBicycleQuantity = (
  addon: Pick<LegAddon, 'type' | 'status'>,
  plannerAddons: AddonType[],
  hasSingleTavoBusLeg: boolean,
): number => (shouldPreselectBicycle(addon, plannerAddons, hasSingleTavoBusLeg) ? numberOfBicycles(plannerAddons) : 0);

function createAddonStates(order: BookingDetails, plannerAddons: AddonType[]): AddonState[] {
  const hasSingleTavoBusLeg =
    getAllLegsInOrder(order).filter((leg) => 'operator' in leg && isTavoBus(leg.operator)).length === 1;
  return order.journeys
    .flatMap(({ segments }) => segments)
    .flatMap(({ id: segmentId, legs }) =>
      legs.flatMap(({ originalLeg, availableLegAddons }) =>
        availableLegAddons.map((addon) => ({
          segmentId,
          legId: originalLeg.id,
          addonId: addon.id,
          name: addon.name,
          price: addon.price,
          limit: addon.limit,
          description: addon.description,
          quantity: getBicycleQuantity(addon, plannerAddons, hasSingleTavoBusLeg),
          type: addon.type,
          status: addon.status,
        })),
      ),
    );
}

export function useAddonState() {
  const addonState = useAtomValue(addonAtom);
  const previousAddonState = useAtomValue(previousAddonAtom);
  const store = useStore();
  const { addons: plannerAddons } = useTravelPlannerPassengers();
  const { updateAddonsOnOrder } = useUpdateOrder();
  const { showAlert } = useAlertState();

  // biome-ignore lint/correctness/useExhaustiveDependencies: showAlert is new at each drawing and always the same
  const operations = useMemo(() => {
    const getLoadedOrder = () => {
      const state = store.get(orderStateAtom);
      return state.type === 'present' ? state.order : undefined;
    };
    const isHeld = ({ id }: BookingDetails) => getHeldOrder(store.get(orderStateAtom))?.id === id;

    /** An empty list takes every add-on off the leg. */
    const addUpdatedAddonsToOrder = async (order: BookingDetails, addons: AddonState[], legId: string) => {
      const wanted = addons
        .filter((addon) => addon.legId === legId && addon.quantity > 0)
        .map(({ addonId: id, name, quantity, price, type }) => ({ id, name, quantity, price, type }));
      try {
        await updateAddonsOnOrder(order, legId, wanted);
        if (!isHeld(order)) return;
        store.set(previousAddonAtom, (saved) =>
          addons.map((addon) =>
            addon.legId === legId ? addon : (saved.find((other) => isSame(addon, other)) ?? addon),
          ),
        );
        store.set(legToUpdateAddonsAtom, undefined);
      } catch (error) {
        if (!isHeld(order)) return;
        store.set(legToUpdateAddonsAtom, undefined);
        const restore = () => store.set(addonAtom, store.get(previousAddonAtom));
        showAlert({ defaultText: addonStateTexts('error_alert'), error, onClose: restore });
      }
    };

    return {
      addUpdatedAddonsToOrder,
      /** Starts from what the order offers; bicycles that were part of the search are put on it at once. */
      initiateAddonState(order: BookingDetails) {
        const addons = createAddonStates(order, plannerAddons);
        store.set(addonAtom, addons);
        store.set(
          previousAddonAtom,
          addons.map((addon) => ({ ...addon, quantity: 0 })),
        );
        const legIds = addons.filter(({ quantity }) => quantity > 0).map(({ legId }) => legId);
        for (const legId of new Set(legIds)) addUpdatedAddonsToOrder(order, addons, legId);
      },
      updateAddonState(changed: AddonState) {
        const pendingLeg = store.get(legToUpdateAddonsAtom);
        if (!getLoadedOrder() || (pendingLeg !== undefined && pendingLeg !== changed.legId)) return;
        store.set(legToUpdateAddonsAtom, changed.legId);
        store.set(addonAtom, (addons) => addons.map((addon) => (isSame(addon, changed) ? changed : addon)));
      },
      async resetAddons() {
        const order = getLoadedOrder();
        const [first] = store.get(addonAtom);
        if (!order || !first) return;
        try {
          await updateAddonsOnOrder(order, first.legId, []);
        } catch (error) {
          if (isHeld(order)) showAlert({ defaultText: addonStateTexts('error_alert'), error });
        }
      },
    };
  }, [store, plannerAddons, updateAddonsOnOrder]);
  return { addonState, previousAddonState, ...operations };
}
