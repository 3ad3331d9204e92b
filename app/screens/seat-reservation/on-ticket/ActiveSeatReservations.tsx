import { useState } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';
import { NEARLY_IN_SIGHT, usePages } from '../../../components/layout/usePages';
import { Dots } from '../../../components/motion/Dots';
import { Box } from '../../../design-system/Box';
import { useTheme } from '../../../design-system/OrbelProvider';
import type { JourneyReservation } from '../../../travel/seat-reservations/seatReservationData';
import { ActiveSeatReservationItem } from './ActiveSeatReservationItem';
import { reservationOnTicketTexts } from './reservationOnTicketTexts';

interface ActiveSeatReservationsProps {
  journeyReservations: JourneyReservation[];
  /** The id of the reservation that is being cancelled. */
  cancelling?: number | undefined;
  onCancelReservation: (reservationId: number) => void;
}

/** The reserved journeys, one per page. */
export function ActiveSeatReservations({
  journeyReservations,
  cancelling,
  onCancelReservation,
}: ActiveSeatReservationsProps) {
  const { spacing } = useTheme();
  const window = useWindowDimensions();
  const [pageWidth, setPageWidth] = useState(window.width - 2 * spacing[3]);
  const { pager, index: activeIndex, onScroll } = usePages(pageWidth, NEARLY_IN_SIGHT);
  return (
    <Box onLayout={({ nativeEvent }) => setPageWidth(nativeEvent.layout.width)}>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        role="group"
        accessibilityLabel={reservationOnTicketTexts('active_reservations_list_accessibility_label')}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={onScroll}
      >
        {journeyReservations.map((reservation) => (
          <Box key={reservation.id} width={pageWidth} alignItems="center">
            <ActiveSeatReservationItem
              reservation={reservation}
              width={pageWidth - spacing[2]}
              isCancelling={reservation.id === cancelling}
              onCancelReservation={onCancelReservation}
            />
          </Box>
        ))}
      </ScrollView>
      <Dots activeIndex={activeIndex} dotCount={journeyReservations.length} />
    </Box>
  );
}
