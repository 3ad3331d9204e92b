import { DialogBox } from '../../../components/dialogs/DialogBox';
import type { LegWithSeatReservation } from '../../../travel/seat-reservations/itineraryWithReservations';
import type { SeatAppMessage, SeatAppSeat } from '../seat-map/SeatAppMessage';
import { SeatMapPage } from '../seat-map/SeatMapPage';
import { type AccommodationConfiguration, createElmAppParams } from '../seat-map/seasonSeatAppParams';
import { useSeatMapFailure } from '../seat-map/useSeatMapFailure';
import { seatMapTexts } from '../seatMapTexts';

interface SeasonSeatChooserWebViewProps {
  leg: LegWithSeatReservation;
  accommodationConfiguration: AccommodationConfiguration;
  onReserveSeat: (seats: SeatAppSeat[]) => void;
  goBack: () => void;
  /** The map itself has told that it failed. */
  onError: (error: unknown) => void;
}

/** The train map of a leg on which a season ticket is valid. */
export function SeasonSeatChooserWebView({
  leg,
  accommodationConfiguration,
  onReserveSeat,
  goBack,
  onError,
}: SeasonSeatChooserWebViewProps) {
  const failure = useSeatMapFailure(seatMapTexts('get_order_failed_generic_message'));
  const leave = failure.closing(goBack);
  return (
    <>
      <SeatMapPage<SeatAppMessage>
        mode="train"
        createParams={() => createElmAppParams(leg, accommodationConfiguration)}
        onMessage={({ ok, error, seatUpdate, selectedSeats }) => {
          if (!ok || (seatUpdate === false && !selectedSeats)) onError(error);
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
