import { useCallback, useEffect, useState } from 'react';
import { Box } from '../../../design-system/Box';
import type { BookedLeg, BookedSegment } from '../../../travel/orders/journeyRecords';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { type ChosenSeat, getBookedSeats } from '../seat-map/ChosenSeat';
import { SeatReservationBus } from '../seat-map/SeatReservationBus';
import { SeatReservationHeader } from './SeatReservationHeader';
import { SeatReservationTrain } from './SeatReservationTrain';

interface SeatMapOfLegProps {
  bookingDetails: BookingDetails;
  segment: BookedSegment;
  currentLeg: BookedLeg;
  isBus: boolean;
  goBack: () => void;
  onSuccess: () => Promise<void> | void;
}

/** The seat map of a leg. The header above it lists the seats in the order, then those that the traveller presses. */
export function SeatMapOfLeg({ currentLeg, isBus, segment, ...props }: SeatMapOfLegProps) {
  const [chosenSeats, setChosenSeats] = useState<ChosenSeat[]>();
  const setSeatsFromSegment = useCallback(() => setChosenSeats(getBookedSeats(currentLeg, isBus)), [currentLeg, isBus]);
  useEffect(setSeatsFromSegment, [setSeatsFromSegment]);
  const handleCloseSeatReservationModal = () => {
    setSeatsFromSegment();
    props.goBack();
  };
  return (
    <Box flex={1} backgroundColor="white">
      <SeatReservationHeader
        chosenSeats={chosenSeats}
        onClose={handleCloseSeatReservationModal}
        currentLeg={currentLeg}
        currency={props.bookingDetails.order.totalPrice.currency}
      />
      {isBus ? (
        <SeatReservationBus {...props} segment={segment} onSeatPressed={setChosenSeats} />
      ) : (
        <SeatReservationTrain {...props} currentLeg={currentLeg} onSeatPressed={setChosenSeats} />
      )}
    </Box>
  );
}
