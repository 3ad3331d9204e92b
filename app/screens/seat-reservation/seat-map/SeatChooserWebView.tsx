import { DialogBox } from '../../../components/dialogs/DialogBox';
import type { BookedLeg } from '../../../travel/orders/journeyRecords';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { seatMapTexts } from '../seatMapTexts';
import { createElmAppParams } from './bookingSeatAppParams';
import type { SeatAppMessage, SeatAppSeat } from './SeatAppMessage';
import { SeatMapPage } from './SeatMapPage';
import { useSeatMapFailure } from './useSeatMapFailure';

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
  const failure = useSeatMapFailure(seatMapTexts('get_order_failed_generic_message'));
  const leave = failure.closing(goBack);
  return (
    <>
      <SeatMapPage<SeatAppMessage>
        mode="train"
        createParams={() => createElmAppParams(bookingDetails, currentLeg)}
        onMessage={({ ok, error, seatUpdate, selectedSeats }) => {
          if (!ok || (seatUpdate !== undefined && !selectedSeats)) failure.fail(error);
          else if (seatUpdate === true) onSeatPressed?.(selectedSeats ?? []);
          else if (seatUpdate === false) onReserveSeat(selectedSeats ?? []);
        }}
        onFailure={failure.fail}
      />
      <DialogBox
        isVisible={failure.isShown}
        onClose={leave}
        header={seatMapTexts('order_or_payment_failed_alert_title')}
        text={failure.text}
        primaryButtonText={seatMapTexts('ok')}
        onPrimaryButtonPressed={leave}
      />
    </>
  );
}
