import type { BookedLeg } from '../../../travel/orders/journeyRecords';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { createElmAppParams } from './bookingSeatAppParams';
import type { SeatAppSeat } from './SeatAppMessage';
import { TrainSeatMap } from './TrainSeatMap';

interface SeatChooserWebViewProps {
  bookingDetails: BookingDetails;
  currentLeg: BookedLeg;
  onReserveSeat: (seats: SeatAppSeat[]) => void;
  goBack: () => void;
  onSeatPressed?: (seats: SeatAppSeat[]) => void;
}

/** The train map of a leg that is being bought. */
export function SeatChooserWebView({
  bookingDetails,
  currentLeg,
  onReserveSeat,
  goBack,
  onSeatPressed,
}: SeatChooserWebViewProps) {
  return (
    <TrainSeatMap
      createParams={() => createElmAppParams(bookingDetails, currentLeg)}
      onMessage={({ ok, error, seatUpdate, selectedSeats }, fail) => {
        if (!ok || (seatUpdate !== undefined && !selectedSeats)) fail(error);
        else if (seatUpdate === true) onSeatPressed?.(selectedSeats ?? []);
        else if (seatUpdate === false) onReserveSeat(selectedSeats ?? []);
      }}
      goBack={goBack}
    />
  );
}
