import { useRef, useState } from 'react';
import { commonButtonTexts } from '../../../components/buttons/commonButtonTexts';
import { DialogBoxWithTwoButtons } from '../../../components/dialogs/DialogBoxWithTwoButtons';
import { FadedOverlay } from '../../../components/dialogs/FadedOverlay';
import { isRefusal } from '../../../core/http/TavoError';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { Text } from '../../../design-system/Text';
import type { BookedLeg } from '../../../travel/orders/journeyRecords';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import type { ChosenSeat } from '../seat-map/ChosenSeat';
import type { SeatAppSeat } from '../seat-map/SeatAppMessage';
import { SeatChooserWebView } from '../seat-map/SeatChooserWebView';
import { useSeatMapFailure } from '../seat-map/useSeatMapFailure';
import { seatMapTexts } from '../seatMapTexts';
import { reserveSeats } from './reserveSeats';

interface SeatReservationTrainProps {
  bookingDetails: BookingDetails;
  currentLeg: BookedLeg;
  goBack: () => void;
  /** The overlay stays until this is done. */
  onSuccess: () => Promise<void> | void;
  onSeatPressed: (seats: ChosenSeat[]) => void;
}

/** Milliseconds that the overlay stays. */
const OVERLAY_STAYS = 300;

/** The seat map of a train. Confirmed seats are reserved for the order. */
export function SeatReservationTrain({
  bookingDetails,
  currentLeg,
  goBack,
  onSuccess,
  onSeatPressed,
}: SeatReservationTrainProps) {
  const [isReserving, setIsReserving] = useState(false);
  const isBusy = useRef(false);
  const lastSeats = useRef<SeatAppSeat[]>([]);
  const failure = useSeatMapFailure(seatMapTexts('reserve_seats_alert_message'));
  /** False if there was no answer: then the seats may be reserved. */
  const [isRefused, setIsRefused] = useState(false);

  const handleReserveSeats = async (seats: SeatAppSeat[]) => {
    if (isBusy.current) return;
    isBusy.current = true;
    lastSeats.current = seats;
    setIsReserving(true);
    try {
      await reserveSeats(bookingDetails, currentLeg, seats, onSuccess);
      await onSuccess();
    } catch (error) {
      setIsRefused(isRefusal(error));
      failure.fail(error, isRefusal(error) ? undefined : seatMapTexts('reserve_seats_unclear_message'));
    }
    isBusy.current = false;
    // Keep the overlay if another attempt has started by then.
    setTimeout(() => setIsReserving(isBusy.current), OVERLAY_STAYS);
  };

  const handleOnPressedSeatMapResponse = (seats: SeatAppSeat[]) =>
    onSeatPressed(seats.map(({ seatNumber, carNumber }) => ({ seatNumber: String(seatNumber), carNumber })));

  return (
    <>
      <SeatChooserWebView
        bookingDetails={bookingDetails}
        currentLeg={currentLeg}
        goBack={goBack}
        onReserveSeat={handleReserveSeats}
        onSeatPressed={handleOnPressedSeatMapResponse}
      />
      <FadedOverlay isVisible={isReserving} duration={250}>
        <Text variant="xl-display" textAlign="center">
          {seatMapTexts('reserving')}
        </Text>
        <ContentLoader accessibilityLabel={seatMapTexts('reserving')} />
      </FadedOverlay>
      <DialogBoxWithTwoButtons
        isVisible={failure.isShown}
        header={seatMapTexts(isRefused ? 'reserve_seats_alert_title' : 'reserve_seats_unclear_title')}
        text={failure.text}
        secondaryButtonText={seatMapTexts('cancel')}
        onSecondaryButtonPressed={failure.closing()}
        primaryButtonText={commonButtonTexts('try_again')}
        onPrimaryButtonPressed={failure.closing(() => void handleReserveSeats(lastSeats.current))}
      />
    </>
  );
}
