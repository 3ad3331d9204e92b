import type { AccommodationOnLeg } from '../../../../travel/offers/LegInGroup';

export type AccommodationSelection = NonNullable<AccommodationOnLeg['selections']>[number];

/** Hides optional wishes that have only one possible answer. */
export const shouldShowSelectionDropdown = ({ optional, availableTypes }: AccommodationSelection): boolean =>
  !optional || availableTypes.length > 1;
