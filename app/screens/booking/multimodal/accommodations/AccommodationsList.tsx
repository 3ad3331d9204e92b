import { useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance } from 'react-native';
import { contentWidth } from '../../../../components/layout/contentWidth';
import { Box } from '../../../../design-system/Box';
import type { AccommodationOnLeg } from '../../../../travel/offers/LegInGroup';
import type { BookedLeg, BookedSegment } from '../../../../travel/orders/journeyRecords';
import { LegsHeaderItemCompact } from '../../summary/LegsHeaderItem';
import { bookingTexts } from '../bookingTexts';
import { useOptimisticChoice } from '../useOptimisticChoice';
import type { PendingChange } from '../usePendingChange';
import { AddSleepingCompartments } from './AddSleepingCompartments';
import { AvailableAccommodationItem } from './AvailableAccommodationItem';

interface AccommodationsListProps {
  /** Returns the change that it starts, if any. */
  onUpdateAccommodation: (accommodation: AccommodationOnLeg, count?: number) => Promise<unknown> | undefined;
  availableAccommodations: AccommodationOnLeg[];
  selectedAccommodation: AccommodationOnLeg | null;
  currentLeg: BookedLeg;
  currentSegment: BookedSegment;
  currentLegIndex: number;
  pendingChange: PendingChange;
}

/** Milliseconds in which the counter is drawn. */
const DRAWN = 200;

/** The kinds of accommodation on a leg, with a counter where whole compartments are sold. */
export function AccommodationsList({
  onUpdateAccommodation,
  availableAccommodations,
  selectedAccommodation,
  currentLeg,
  currentSegment,
  currentLegIndex,
  pendingChange,
}: AccommodationsListProps) {
  const list = useRef<ScrollViewInstance>(null);
  const { pressed, press } = useOptimisticChoice<string>();
  const { limit, selectedQuantity = 0 } = selectedAccommodation ?? {};
  const canCountCompartments = limit !== undefined && limit.maximum > limit.minimum && selectedQuantity > 0;

  useEffect(() => {
    if (!canCountCompartments) return;
    const timer = setTimeout(() => list.current?.scrollToEnd(), DRAWN);
    return () => clearTimeout(timer);
  }, [canCountCompartments]);

  const active =
    availableAccommodations.find(({ accommodationType }) => accommodationType === pressed) ?? selectedAccommodation;
  const activeType = active?.accommodationType;
  const choose = (accommodation: AccommodationOnLeg) => {
    if (accommodation.accommodationType === activeType) return;
    pendingChange.drop(); // it was for the previous accommodation
    void press(accommodation.accommodationType, onUpdateAccommodation(accommodation));
  };
  return (
    <ScrollView
      ref={list}
      style={{ marginHorizontal: -4 }}
      contentContainerStyle={[contentWidth, { paddingHorizontal: 4, paddingBottom: 20 }]}
    >
      <LegsHeaderItemCompact
        legs={[currentLeg.originalLeg]}
        legsPerSegments={[currentSegment.legs.map(({ originalLeg }) => originalLeg)]}
        currentLegIndex={currentLegIndex + 1}
        style={{ marginBottom: 18 }}
      />
      <Box gap={2} accessibilityRole="radiogroup" accessibilityLabel={bookingTexts('choose_carriage')}>
        {availableAccommodations.map((accommodation) => (
          <AvailableAccommodationItem
            key={accommodation.accommodationType}
            isActive={accommodation.accommodationType === activeType}
            availableAccommodation={accommodation}
            priceOfSelectedAccommodation={
              active && accommodation.price ? (active.price ?? { ...accommodation.price, value: 0 }) : undefined
            }
            onPress={() => choose(accommodation)}
          />
        ))}
      </Box>
      {canCountCompartments && selectedAccommodation && !pressed ? (
        <AddSleepingCompartments
          key={selectedAccommodation.accommodationType}
          selectedAccommodation={selectedAccommodation}
          onUpdateAccommodation={onUpdateAccommodation}
          pendingChange={pendingChange}
        />
      ) : null}
    </ScrollView>
  );
}
