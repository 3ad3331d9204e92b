import type { useStore } from 'jotai';
import { GlobalStateKeys } from '../../../../core/state/GlobalStateKeys';
import { isTavoBus } from '../../../../travel/legs/isTavoBus';
import { canHaveAddon } from '../../../../travel/orders/journeyRecords';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { type AddonType, isBicycleSelected, numberOfBicycles } from '../../../../travel/passengers/AddonType';
import { getAllLegsInOrder } from '../../bookingLabels';
import { createPurchaseAtom } from './createPurchaseAtom';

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

/** What each leg offers, in the quantities that the order holds. */
export const createAddonStates = ({ journeys }: BookingDetails): AddonState[] =>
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
export function addBicycles(order: BookingDetails, addons: AddonState[], plannerAddons: AddonType[]): AddonState[] {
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
