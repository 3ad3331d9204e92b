import type { ComponentProps } from 'react';
import { DialogBox } from '../../../components/dialogs/DialogBox';
import { seatMapTexts } from '../seatMapTexts';
import type { SeatAppMessage } from './SeatAppMessage';
import { SeatMapPage } from './SeatMapPage';
import { useSeatMapFailure } from './useSeatMapFailure';

interface TrainSeatMapProps extends Pick<ComponentProps<typeof SeatMapPage>, 'createParams'> {
  onMessage: (message: SeatAppMessage, fail: (error?: unknown) => void) => void;
  goBack: () => void;
}

/** Where the map fails there is only the way back. */
export function TrainSeatMap({ createParams, onMessage, goBack }: TrainSeatMapProps) {
  const failure = useSeatMapFailure(seatMapTexts('get_order_failed_generic_message'));
  const leave = failure.closing(goBack);
  return (
    <>
      <SeatMapPage<SeatAppMessage>
        mode="train"
        createParams={createParams}
        onMessage={(message) => onMessage(message, failure.fail)}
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
