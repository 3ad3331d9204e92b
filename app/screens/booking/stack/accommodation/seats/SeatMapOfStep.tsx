import { useStore } from 'jotai';
import { FullScreenModalBasic } from '../../../../../components/dialogs/FullScreenModalBasic';
import { useOpenCount } from '../../../../../components/dialogs/useOpenCount';
import { useLatestValue } from '../../../../../core/lifecycle/useLatestValue';
import { doNothingAndReturnUndefined } from '../../../../../core/storage/doNothingAndReturnUndefined';
import { getBookingDetails } from '../../../../../travel/orders/orderApi';
import type { BookingDetails } from '../../../../../travel/orders/orderRecords';
import { SeatMapOfLeg } from '../../../../seat-reservation/while-buying/SeatMapOfLeg';
import { useAccommodationState } from '../../state/accommodationState';
import { isHeldOrder, useOrderState, useUpdateOrder } from '../../state/orderState';
import { useOrderFailure } from '../../state/useOrderFailure';

interface SeatMapOfStepProps {
  isVisible: boolean;
  /** The leg that is open in the step. */
  expandedLegId: string;
  onClose: () => void;
}

function findLeg({ journeys }: BookingDetails, legId: string) {
  for (const segment of journeys.flatMap(({ segments }) => segments)) {
    const currentLeg = segment.legs.find(({ originalLeg }) => originalLeg.id === legId);
    if (currentLeg) return { segment, currentLeg };
  }
  return undefined;
}

/** The seat map of the open leg, over the whole step. */
export function SeatMapOfStep({ isVisible, expandedLegId, onClose }: SeatMapOfStepProps) {
  // Includes an order that is reloading, so that the map stays open.
  const { orderIfLoadingOrSuccess: order } = useOrderState();
  const { updateOrder } = useUpdateOrder();
  const { updateSeats } = useAccommodationState();
  const showOrderFailure = useOrderFailure();
  const store = useStore();
  const opening = useOpenCount(isVisible);
  const latestOpening = useLatestValue(opening);
  const shown = order && findLeg(order, expandedLegId);
  if (!shown) return null;

  const readOrderAgain = async () => {
    const changed = await updateOrder(order, () => getBookingDetails(order.id));
    // The traveller may be buying something else by now.
    if (isHeldOrder(store, order.id)) updateSeats(changed);
  };
  const goBack = () => {
    onClose();
    // The map may have stored a seat even if its answer got lost.
    readOrderAgain().catch(doNothingAndReturnUndefined);
  };
  const onSuccess = async () => {
    await readOrderAgain().catch((error) => showOrderFailure(order.id, error));
    // By now the map of another leg may be open.
    if (latestOpening.current === opening) onClose();
  };
  return (
    <FullScreenModalBasic isVisible={isVisible} onClose={goBack}>
      <SeatMapOfLeg
        key={opening}
        {...shown}
        bookingDetails={order}
        isBus={shown.currentLeg.originalLeg.mode === 'BUS'}
        goBack={goBack}
        onSuccess={onSuccess}
      />
    </FullScreenModalBasic>
  );
}
