import type { useStore } from 'jotai';
import { GlobalStateKeys } from '../../../../core/state/GlobalStateKeys';
import { isTavoBus } from '../../../../travel/legs/isTavoBus';
import { canHaveAddon } from '../../../../travel/orders/journeyRecords';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { type AddonType, isBicycleSelected, numberOfBicycles } from '../../../../travel/passengers/AddonType';
import { getAllLegsInOrder } from '../../bookingLabels';
import { createPurchaseAtom } from './createPurchaseAtom';

type LegAddon = BookingDetails['journeys'][number]['segments'][number]['legs'][number]['availableLegAddons'][number];

/** An add-on that a leg offers, with the wanted quantity. */
export interface AddonState extends Pick<LegAddon, 'name' | 'price' | 'limit' | 'description' | 'type' | 'status'> {
  segmentId: string;
  /** The id of the leg in its itinerary. */
  legId: string;
  addonId: string;
  quantity: number;
}

/** The add-ons as shown and edited. */
export const addonAtom = createPurchaseAtom<AddonState[]>({ key: GlobalStateKeys.Addon, default: [] });
/** The add-ons as last saved in the order. */
export const previousAddonAtom = createPurchaseAtom<AddonState[]>({ key: GlobalStateKeys.PreviousAddon, default: [] });
/** The leg whose changes still have to be saved. Until then, other legs can't be changed. */
export const legToUpdateAddonsAtom = createPurchaseAtom<string | undefined>({
  key: GlobalStateKeys.LegToUpdateAddons,
  default: undefined,
});

/** The latest request that saves add-ons. `done` resolves with whether it worked. */
export const savingAtom = createPurchaseAtom<{ done?: Promise<boolean> }>({ key: 'AddonSaving', default: {} });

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

/** All add-ons that the legs offer, with the quantities in the order. */
export const createAddonStates = ({ journeys }: BookingDetails): AddonState[] =>
  journeys
    .flatMap(({ segments }) => segments)
    .flatMap(({ id: segmentId, legs }) =>
      legs.flatMap(({ originalLeg, availableLegAddons, selectedLegAddons }) =>
        availableLegAddons.map(({ id: addonId, name, price, limit, description, type, status }) => ({
          segmentId,
          legId: originalLeg.id,
          addonId,
          name,
          price,
          limit,
          description,
          type,
          status,
          quantity: selectedLegAddons.find(({ id }) => id === addonId)?.quantity ?? 0,
        })),
      ),
    );

/** Adds the bicycles from the search wherever none are chosen yet. */
export function addBicycles(order: BookingDetails, addons: AddonState[], plannerAddons: AddonType[]): AddonState[] {
  const hasSingleTavoBusLeg =
    getAllLegsInOrder(order).filter((leg) => 'operator' in leg && isTavoBus(leg.operator)).length === 1;
  return addons.map((addon) => {
    const wanted = getBicycleQuantity(addon, plannerAddons, hasSingleTavoBusLeg);
    return addon.quantity > 0 ? addon : { ...addon, quantity: Math.min(wanted, addon.limit ?? wanted) };
  });
}

/** Shows the add-ons that the order really holds, for example after an answer was lost. Skipped during a change. */
export function syncAddonsFromOrder({ get, set }: ReturnType<typeof useStore>, order: BookingDetails): void {
  const saved = get(previousAddonAtom);
  if (saved.length === 0 || get(legToUpdateAddonsAtom) !== undefined || get(savingAtom).done) return;
  const held = createAddonStates(order);
  if (held.every((addon) => getAddonFromAddonList(saved, addon)?.quantity === addon.quantity)) return;
  set(addonAtom, held);
  set(previousAddonAtom, held);
}
