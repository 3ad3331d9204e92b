import { useCallback, useState } from 'react';
import { FlatList, useWindowDimensions } from 'react-native';
import { Dots } from '../../../components/motion/Dots';
import { Box } from '../../../design-system/Box';
import { useTheme } from '../../../design-system/OrbelProvider';
import { reserveSeatTexts } from '../../../travel/seat-reservations/reserveSeatTexts';
import type { JourneyReservation } from '../../../travel/seat-reservations/seatReservationData';
import { ActiveSeatReservationItem } from './ActiveSeatReservationItem';

interface ActiveSeatReservationsProps {
  journeyReservations: JourneyReservation[];
  /** The id of the reservation that is being cancelled. */
  cancelling?: number | undefined;
  onCancelReservation: (reservationId: number) => void;
}

const viewability = { itemVisiblePercentThreshold: 80 };

/** The reserved journeys side by side, one on a page. */
export function ActiveSeatReservations({
  journeyReservations,
  cancelling,
  onCancelReservation,
}: ActiveSeatReservationsProps) {
  const { spacing } = useTheme();
  const window = useWindowDimensions();
  const [pageWidth, setPageWidth] = useState(window.width - 2 * spacing[3]);
  const [activeIndex, setActiveIndex] = useState(0);
  const followVisible = useCallback(({ viewableItems: [first] }: { viewableItems: { index?: number | null }[] }) => {
    if (typeof first?.index === 'number') setActiveIndex(first.index);
  }, []);
  return (
    <Box onLayout={({ nativeEvent }) => setPageWidth(nativeEvent.layout.width)}>
      <FlatList
        horizontal
        pagingEnabled
        data={journeyReservations}
        extraData={[cancelling, pageWidth]}
        keyExtractor={({ id }) => String(id)}
        getItemLayout={(_, index) => ({ length: pageWidth, offset: pageWidth * index, index })}
        role="group"
        accessibilityLabel={reserveSeatTexts('active_reservations_list_accessibility_label')}
        showsHorizontalScrollIndicator={false}
        viewabilityConfig={viewability}
        onViewableItemsChanged={followVisible}
        renderItem={({ item }) => (
          <Box width={pageWidth} alignItems="center">
            <ActiveSeatReservationItem
              reservation={item}
              width={pageWidth - spacing[2]}
              isCancelling={item.id === cancelling}
              onCancelReservation={onCancelReservation}
            />
          </Box>
        )}
      />
      <Dots activeIndex={activeIndex} dotCount={journeyReservations.length} />
    </Box>
  );
}
