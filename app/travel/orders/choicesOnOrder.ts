import type { SelectedAccommodationOption } from './orderApi';
import type { BookingDetails } from './orderRecords';
import { getLegsOnOrder } from './segments';

/* Whether an order holds what the traveller has chosen. That decides when the answer to a change gets lost. */

export const findLegOnOrder = (order: BookingDetails, legId: string) =>
  getLegsOnOrder(order).find(({ originalLeg }) => originalLeg.id === legId);

interface Place {
  accommodationType: string;
  options?: SelectedAccommodationOption[] | undefined;
  /** Only for accommodation that is sold by the compartment. */
  compartments?: number | undefined;
}

export function isPlaceOnOrder(
  order: BookingDetails,
  legId: string,
  { accommodationType, options = [], compartments }: Place,
): boolean {
  const held = findLegOnOrder(order, legId)?.selectedAccommodation;
  return (
    held?.accommodationType === accommodationType &&
    (compartments === undefined || compartments === held.selectedQuantity) &&
    options.every(({ optionType, selectedType }) =>
      held.selections?.some((selection) => selection.type === optionType && selection.selectedType === selectedType),
    )
  );
}

/** Whether these are all add-ons of the leg. */
export function areAddonsOnOrder(
  order: BookingDetails,
  legId: string,
  addons: { id: string; quantity: number }[] = [],
): boolean {
  const held = findLegOnOrder(order, legId)?.selectedLegAddons;
  const wanted = addons.filter(({ quantity }) => quantity > 0);
  return (
    held?.length === wanted.length &&
    wanted.every(({ id, quantity }) => held.some((addon) => addon.id === id && addon.quantity === quantity))
  );
}

export const isTicketOnOrder = ({ journeys }: BookingDetails, priceConfigurationIds: string[]): boolean =>
  journeys
    .flatMap(({ segments }) => segments)
    .some(({ priceConfiguration }) => priceConfigurationIds.includes(priceConfiguration.id));
