import { DialogBoxWithTwoButtons } from '../../../components/dialogs/DialogBoxWithTwoButtons';
import type { BookedSegment } from '../../../travel/orders/journeyRecords';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { seatMapTexts } from '../seatMapTexts';
import { createBusSeatAppParams } from './bookingSeatAppParams';
import type { ChosenSeat } from './ChosenSeat';
import type { BusSeatAppMessage } from './SeatAppMessage';
import { SeatMapPage } from './SeatMapPage';
import { useSeatMapFailure } from './useSeatMapFailure';

interface SeatReservationBusProps {
  bookingDetails: BookingDetails;
  segment: BookedSegment;
  goBack: () => void;
  onSuccess: () => void;
  onSeatPressed: (seats: ChosenSeat[]) => void;
}

/** The bus map of a segment that is being bought. It stores the seat by itself. */
export function SeatReservationBus({
  bookingDetails,
  segment,
  goBack,
  onSuccess,
  onSeatPressed,
}: SeatReservationBusProps) {
  const failure = useSeatMapFailure(seatMapTexts('seatmap_loading_error'));
  const receive = (message: BusSeatAppMessage) => {
    const { type, seats } = message;
    if (type === 'ERROR') failure.fail(message);
    else if (type === 'SUCCESS') onSuccess();
    else if (type !== 'UPDATE-SEAT') goBack();
    else if (seats) {
      onSeatPressed(
        seats.map(({ seatNumber, seatLetter, price }) => ({
          price: price?.value,
          seatNumber: String(seatNumber),
          seatLetter,
        })),
      );
    }
  };
  return (
    <>
      <SeatMapPage<BusSeatAppMessage>
        mode="bus"
        createParams={() => createBusSeatAppParams(bookingDetails, segment)}
        onMessage={receive}
        onFailure={failure.fail}
      />
      <DialogBoxWithTwoButtons
        isVisible={failure.isShown}
        header={seatMapTexts('order_or_payment_failed_alert_title')}
        text={failure.text}
        secondaryButtonText={seatMapTexts('go_back')}
        onSecondaryButtonPressed={failure.closing(goBack)}
        primaryButtonText={seatMapTexts('continue')}
        onPrimaryButtonPressed={failure.closing(onSuccess)}
      />
    </>
  );
}
