/*
 * Changes and compares lists of chosen add-ons, where an add-on missing from a list counts the
 * same as one with quantity 0.
 */
import type { AvailableLegAddon, SelectedLegAddon } from '../../../../travel/orders/journeyRecords';

/** An add-on that is removed again stays in the list with quantity 0, which removes it from the order. */
export function changeQuantity(
  selection: SelectedLegAddon[],
  offered: AvailableLegAddon[],
  id: string,
  by: 1 | -1,
): SelectedLegAddon[] {
  if (selection.some((entry) => entry.id === id)) {
    return selection.map((entry) =>
      entry.id === id ? { ...entry, quantity: Math.max(0, entry.quantity + by) } : entry,
    );
  }
  const addon = offered.find((one) => one.id === id);
  // Taking away something that was never chosen, or adding an ID that isn't offered, returns the
  // same array.
  return addon && by > 0 ? [...selection, { id, name: addon.name, price: addon.price, quantity: 1 }] : selection;
}

const getQuantity = (selection: SelectedLegAddon[], id: string) =>
  selection.find((entry) => entry.id === id)?.quantity ?? 0;

/**
 * Walks both lists, since an add-on found in only one would otherwise be missed: quantity 1
 * against an empty list differs, quantity 0 doesn't.
 */
export const isSameSelection = (one: SelectedLegAddon[], other: SelectedLegAddon[]): boolean =>
  [...one, ...other].every(({ id }) => getQuantity(one, id) === getQuantity(other, id));
