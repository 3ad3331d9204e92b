import type { AccommodationOnLeg } from '../../../../travel/offers/LegInGroup';
import type { SelectedAccommodationOption } from '../../../../travel/orders/orderApi';

/** The wishes that an order holds for a place. */
export const getSelectedOptions = ({ selections }: AccommodationOnLeg): SelectedAccommodationOption[] =>
  (selections ?? []).flatMap(({ type, selectedType }) => (selectedType ? { optionType: type, selectedType } : []));
