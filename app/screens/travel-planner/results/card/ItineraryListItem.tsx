import { memo, useCallback, useState } from 'react';
import { DashedLine } from '../../../../components/layout/DashedLine';
import { useIsAppRegionSweden } from '../../../../core/texts/appRegionState';
import { Box } from '../../../../design-system/Box';
import { PressableCard } from '../../../../design-system/PressableCard';
import { Text } from '../../../../design-system/Text';
import { getDurationString, isOnlyWalk } from '../../../../travel/itineraries/formatting/itineraryTimes';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import { LineAndTransportModeInformation } from '../../../../travel/itineraries/line-row/LineAndTransportModeInformation';
import {
  hasDiscountValueTag,
  type ItineraryWithValueTags,
} from '../../../../travel/itineraries/value-tags/populateItinerariesWithTags';
import { isFullyCancelled } from '../../../../travel/legs/itineraryPredicates';
import {
  type ItineraryOfferRemoteData,
  useItineraryOfferRemoteData,
} from '../../../../travel/offers/ItineraryOfferProvider';
import { useIsSingleTrip } from '../../../../travel/search/searchAtoms';
import { BookingInformation } from './BookingInformation';
import { CardBadges } from './CardBadges';
import { CO2eItineraryContainer } from './CO2eItineraryContainer';
import { getItineraryDetailsAccessibilityLabel } from './cardLabels';
import { DepartureAndArrivalTime } from './DepartureAndArrivalTime';
import { DepartureInformation } from './DepartureInformation';
import { OriginalPriceWithoutDiscount } from './OriginalPriceWithoutDiscount';
import { shouldShowEmissionData } from './shouldShowEmissionData';

interface ItineraryListItemProps {
  itineraryWithValueTagAndSectionIndex: ItineraryWithValueTags & { sectionIndex: number };
  /** Position within the section. */
  index: number;
  sectionIndex: number;
  onItinerarySelected: (itinerary: ItineraryV2) => void;
}

/** Loading another page creates new objects for the same journeys. */
const isSameItem = (one: ItineraryListItemProps, other: ItineraryListItemProps) => {
  const [entry, otherEntry] = [one.itineraryWithValueTagAndSectionIndex, other.itineraryWithValueTagAndSectionIndex];
  return (
    entry.itinerary === otherEntry.itinerary &&
    entry.valueTags.join() === otherEntry.valueTags.join() &&
    one.index === other.index &&
    one.sectionIndex === other.sectionIndex &&
    one.onItinerarySelected === other.onItinerarySelected
  );
};

export const ItineraryListItem = memo(function ItineraryListItem({
  itineraryWithValueTagAndSectionIndex: { itinerary, valueTags },
  index,
  sectionIndex,
  onItinerarySelected,
}: ItineraryListItemProps) {
  const isSingleTrip = useIsSingleTrip();
  const isSweden = useIsAppRegionSweden();
  const isFirst = sectionIndex === 0 && index === 0;
  const offerData = useItineraryOfferRemoteData(itinerary.id);
  return (
    <>
      <ItineraryCard
        itinerary={itinerary}
        valueTags={valueTags}
        offerData={offerData}
        onItinerarySelected={onItinerarySelected}
      />
      {isFirst && isSingleTrip && !isSweden && shouldShowEmissionData(itinerary) && (
        <CO2eItineraryContainer itinerary={itinerary} />
      )}
    </>
  );
}, isSameItem);

interface ItineraryCardProps
  extends Pick<ItineraryWithValueTags, 'itinerary' | 'valueTags'>,
    Pick<ItineraryListItemProps, 'onItinerarySelected'> {
  offerData: ItineraryOfferRemoteData;
}

/** Memoised: re-renders when its own price arrives, not when any other does. */
const ItineraryCard = memo(function ItineraryCard({
  itinerary,
  valueTags,
  offerData,
  onItinerarySelected,
}: ItineraryCardProps) {
  const { days, hours, minutes } = itinerary.totalDuration;
  const isCancelled = isFullyCancelled(itinerary);
  const isWalk = isOnlyWalk(itinerary.legs);
  const [spokenPrice, setSpokenPrice] = useState('');
  const open = useCallback(() => onItinerarySelected(itinerary), [onItinerarySelected, itinerary]);
  const segmentOffers = offerData.type === 'success' ? offerData.offer.segmentOffers : [];
  const discountTag = segmentOffers
    .flatMap(({ groups }) => groups.map((group) => group.valueTagForGroup?.valueTagType))
    .find(hasDiscountValueTag);
  const allTags = discountTag && !valueTags.includes(discountTag) ? [...valueTags, discountTag] : valueTags;
  return (
    <PressableCard
      variant="floating"
      onPress={open}
      accessibilityLabel={getItineraryDetailsAccessibilityLabel(itinerary, spokenPrice)}
      padding={2}
      marginHorizontal={3}
      marginBottom={3}
    >
      <CardBadges itineraryTag={itinerary.tag} valueTags={allTags} />
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between">
        <DepartureAndArrivalTime itinerary={itinerary} isItineraryCancelled={isCancelled} />
        {!isWalk && !isCancelled && <Text variant="sm">{getDurationString(days, hours, minutes)}</Text>}
      </Box>
      <Box gap={1} marginTop={0.5}>
        <DepartureInformation itinerary={itinerary} />
        <LineAndTransportModeInformation itinerary={itinerary} />
      </Box>
      {!isWalk && (
        <>
          <DashedLine style={{ marginVertical: 6 }} />
          <Box flexDirection="row" alignItems="center" gap={1}>
            {discountTag && <OriginalPriceWithoutDiscount segmentOffers={segmentOffers} />}
            <BookingInformation
              itinerary={itinerary}
              itineraryOfferRemoteData={offerData}
              isFullyCancelledItinerary={isCancelled}
              onBuyPressed={open}
              onAccessibilityLabelPrice={setSpokenPrice}
            />
          </Box>
        </>
      )}
    </PressableCard>
  );
});
