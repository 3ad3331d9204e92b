/*
 * Keeps the traveller's position among the steps of a segment, together with the open state of the
 * modal and the change that still waits to be sent. A press to continue settles that change first
 * and then asks getNextPosition for the step after it. When there is none, the modal closes and
 * the navigation follows after a delay. The position goes back to the first step on opening, not
 * on closing.
 */
import { useState } from 'react';
import { useDisclosure } from '../../../../components/dialogs/useDisclosure';
import { useOpenCount } from '../../../../components/dialogs/useOpenCount';
import { createAnalyticsEvents } from '../../../../core/analytics/createAnalyticsEvents';
import { useLatestValue } from '../../../../core/lifecycle/useLatestValue';
import { useBookingContext } from '../../../../travel/orders/BookingContextProvider';
import type { BookedSegment } from '../../../../travel/orders/journeyRecords';
import { useDelayedAction } from '../useDelayedAction';
import { usePendingChange } from '../usePendingChange';
import { FIRST_POSITION, getNextPosition, type StepPosition } from './stepsOfSegment';

const analyticsEvents = createAnalyticsEvents('TP_CONTINUE_BUTTON_PRESSED');

/** Milliseconds in which the modal goes away. */
const MODAL_CLOSES = 400;

/** The modal that leads through all that there is to choose on a segment. */
export function useStepsOfSegment(segment: BookedSegment, navigateToNextSegment: () => void) {
  const [position, setPosition] = useState<StepPosition>(FIRST_POSITION);
  const modal = useDisclosure();
  const opening = useOpenCount(modal.isOpen);
  // Undefined while the modal is closed, so the comparison after the awaits in handleNavigateInLeg
  // fails once it has been closed.
  const latestOpening = useLatestValue(modal.isOpen ? opening : undefined);
  const { mayChangeBooking } = useBookingContext();
  const pendingChange = usePendingChange();
  const moveOnLater = useDelayedAction(navigateToNextSegment);

  const handleNavigateToNextSegment = () => {
    modal.onClose();
    moveOnLater(MODAL_CLOSES);
  };
  return {
    position,
    pendingChange,
    isOpen: modal.isOpen,
    open() {
      setPosition(FIRST_POSITION);
      modal.onOpen();
    },
    close() {
      // Closing doesn't wait for the result; a send that rejects ends as false inside settle.
      void pendingChange.settle();
      modal.onClose();
    },
    async handleNavigateInLeg(): Promise<void> {
      // True as well when no change is waiting or being sent, so a step without changes goes
      // straight on.
      const isSaved = await pendingChange.settle();
      const next = getNextPosition(segment, position);
      // The seat map changes the order by itself.
      const mayGoOn = isSaved && (next?.currentLegState !== 'SEAT_RESERVATION' || (await mayChangeBooking()));
      // The traveller may have closed the sheet before the answer came.
      if (!mayGoOn || latestOpening.current !== opening) return;
      analyticsEvents.TP_CONTINUE_BUTTON_PRESSED({ origin: position.currentLegState });
      if (next) setPosition(next);
      else handleNavigateToNextSegment();
    },
  };
}
