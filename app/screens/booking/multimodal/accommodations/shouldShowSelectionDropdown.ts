import type { AccommodationOnLeg } from '../../../../travel/offers/LegInGroup';

export type AccommodationSelection = NonNullable<AccommodationOnLeg['selections']>[number];

/** An optional wish with a single answer is none. */
export const shouldShowSelectionDropdown = ({ optional, availableTypes }: AccommodationSelection): boolean =>
  !optional || availableTypes.length > 1;
