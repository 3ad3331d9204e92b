import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import type { AccommodationOnLeg, LegInGroup } from '../../../../travel/offers/LegInGroup';
import { getFromAndToText } from '../../../../travel/places/getFromAndToText';
import { bookingStackTexts } from '../bookingStackTexts';
import { getSelectedAccommodationNameForLeg } from '../state/accommodationQueries';
import { useAccommodationState } from '../state/accommodationState';
import { AccommodationCard } from './AccommodationCard';
import { LegInfoBox } from './LegInfoBox';
import { useChangeAccommodation } from './useChangeAccommodation';

/** The kinds of accommodation on one leg. The last one pressed looks selected while the order is still changing. */
export function AccommodationsOfLeg({ leg }: { leg: LegInGroup }) {
  const { legId, legMetadata, availableAccommodations } = leg;
  const { accommodationStates } = useAccommodationState();
  const changeAccommodation = useChangeAccommodation(legId);
  const shownName = getSelectedAccommodationNameForLeg(accommodationStates, leg);

  const choose = (accommodation: AccommodationOnLeg) => {
    if (accommodation.name !== shownName) void changeAccommodation(accommodation);
  };
  return (
    <Box paddingHorizontal={3} paddingTop={1} paddingBottom={4}>
      <LegInfoBox legMetadata={legMetadata} />
      {availableAccommodations.length === 0 && (
        <Text variant="sm">{bookingStackTexts('no_accommodations_on_leg')}</Text>
      )}
      <Box
        gap={3}
        accessibilityRole="radiogroup"
        accessibilityLabel={getFromAndToText({ from: legMetadata.from, to: legMetadata.to })}
      >
        {availableAccommodations.map((accommodation) => (
          <AccommodationCard
            key={accommodation.name}
            legId={legId}
            leg={leg}
            accommodationOnLeg={accommodation}
            isSelected={accommodation.name === shownName}
            onChoose={() => choose(accommodation)}
          />
        ))}
      </Box>
    </Box>
  );
}
