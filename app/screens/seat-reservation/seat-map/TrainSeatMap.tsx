import type { ComponentProps } from 'react';
import { DialogBox } from '../../../components/dialogs/DialogBox';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { seatMapTexts } from '../seatMapTexts';
import type { SeatAppMessage } from './SeatAppMessage';
import { SeatMapPage } from './SeatMapPage';
import { useSeatMapFailure } from './useSeatMapFailure';

interface TrainSeatMapProps extends Pick<ComponentProps<typeof SeatMapPage>, 'createParams'> {
  onMessage: (message: SeatAppMessage, fail: (error?: unknown) => void) => void;
  goBack: () => void;
}

/** The seat map of a train. An error leads back; confirming without a seat shows a hint. */
export function TrainSeatMap({ createParams, onMessage, goBack }: TrainSeatMapProps) {
  const failure = useSeatMapFailure(seatMapTexts('get_order_failed_generic_message'));
  const leave = failure.closing(goBack);
  const withoutSeat = useDisclosure();
  const receive = (message: SeatAppMessage) => {
    if (message.ok && message.seatUpdate === false && message.selectedSeats?.length === 0) withoutSeat.onOpen();
    else onMessage(message, failure.fail);
  };
  return (
    <>
      <SeatMapPage<SeatAppMessage>
        mode="train"
        createParams={createParams}
        onMessage={receive}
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
      <DialogBox
        isVisible={withoutSeat.isOpen}
        onClose={withoutSeat.onClose}
        header={seatMapTexts('choose_seat')}
        text={seatMapTexts('no_seat_chosen')}
        primaryButtonText={seatMapTexts('ok')}
        onPrimaryButtonPressed={withoutSeat.onClose}
      />
    </>
  );
}
