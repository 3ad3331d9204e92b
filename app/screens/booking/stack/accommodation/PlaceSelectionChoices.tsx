import { ExpandableBox } from '../../../../design-system/ExpandableBox';
import type { AccommodationOnLeg } from '../../../../travel/offers/LegInGroup';
import { isOnlyUnspecifiedSeatingAvailable } from '../state/placeSelection';
import { PlaceSelectionList } from './PlaceSelectionList';

interface PlaceSelectionChoicesProps {
  legId: string;
  accommodationOnLeg: AccommodationOnLeg;
  isSelected: boolean;
}

/** The options for an accommodation, such as window or aisle. */
export function PlaceSelectionChoices({ legId, accommodationOnLeg, isSelected }: PlaceSelectionChoicesProps) {
  const { availablePlaceSelections } = accommodationOnLeg;
  return (
    <ExpandableBox isExpanded={isSelected && availablePlaceSelections !== undefined}>
      {availablePlaceSelections?.map((placeSelection, position) =>
        isOnlyUnspecifiedSeatingAvailable(placeSelection.availablePlaces) ? null : (
          <PlaceSelectionList
            // biome-ignore lint/suspicious/noArrayIndexKey: an accommodation can offer two selections of one type
            key={position}
            legId={legId}
            placeSelection={placeSelection}
            selectedAccommodation={accommodationOnLeg}
          />
        ),
      )}
    </ExpandableBox>
  );
}
