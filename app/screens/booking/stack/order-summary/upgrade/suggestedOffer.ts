/*
 * Finds the next ticket type that has the traveller's accommodation, and works out how much more
 * or less the place costs there. SEMI_FLEX is tried first when the current ticket is at the end
 * being left; otherwise, or if SEMI_FLEX lacks the place, the far end is taken.
 */
import type { ItineraryOffer } from '../../../../../travel/offers/ItineraryOffer';
import type { AccommodationOnLeg } from '../../../../../travel/offers/LegInGroup';
import { GroupType, type PriceConfigurationGroup } from '../../../../../travel/offers/SegmentOffers';

/** The same accommodation with another ticket type. */
export interface SuggestedOffer {
  group: PriceConfigurationGroup;
  accommodation: AccommodationOnLeg;
}

/** The offer one step up in flexibility, or one step down. */
export function getSuggestedOffer(
  isTowardLess: boolean,
  offers: ItineraryOffer[],
  currentType: PriceConfigurationGroup['type'],
  accommodationType: string,
): SuggestedOffer | undefined {
  const groups = offers.flatMap(({ segmentOffers }) => segmentOffers).flatMap((segment) => segment.groups);
  const suggest = (type: PriceConfigurationGroup['type']): SuggestedOffer | undefined => {
    const ofType = groups.filter((group) => group.type === type);
    const [group] = ofType;
    const accommodation = ofType
      .flatMap(({ legsInGroup }) => legsInGroup)
      .flatMap(({ availableAccommodations }) => availableAccommodations)
      .find((place) => place.accommodationType === accommodationType);
    // Both parts are needed: a type that lacks this accommodation gives undefined, which lets the
    // search go on to the end type. Whether the offer is sold out is left to the card.
    return group && accommodation && { group, accommodation };
  };
  const [start, end] = isTowardLess
    ? [GroupType.FULL_FLEX, GroupType.NON_FLEX]
    : [GroupType.NON_FLEX, GroupType.FULL_FLEX];
  // Upwards from NON_FLEX this tries SEMI_FLEX, then FULL_FLEX; from SEMI_FLEX it goes straight to
  // FULL_FLEX, and FULL_FLEX gives FULL_FLEX.
  return (currentType === start && suggest(GroupType.SEMI_FLEX)) || suggest(end);
}

interface Priced {
  price?: { value: number } | undefined;
}

/**
 * A missing price counts as 0.
 */
const getValue = ({ price }: Priced): number => price?.value ?? 0;

/** How much more the accommodation costs or, on the way to less flexibility, how much less. */
export const getPriceDifference = (
  isTowardLess: boolean,
  current: Priced,
  { accommodation }: { accommodation: Priced },
): number => (isTowardLess ? 1 : -1) * (getValue(current) - getValue(accommodation));
