import { useState } from 'react';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { waitAtMost } from '../../../core/lifecycle/waitAtMost';
import { RefundCardOutline30Icon } from '../../../design-system/icons';
import { IconArrowButton } from '../parts/IconArrowButton';
import { OkDialog } from '../parts/OkDialog';
import { cancelRide, isInGoodTime } from './cancelRide';
import { TaxiCancelTripModal } from './TaxiCancelTripModal';
import { taxiSummaryTexts } from './taxiSummaryTexts';

const events = createAnalyticsEvents('TAXI_TRY_CANCEL_TRIP');

/** Maximum wait for the updated ride, in milliseconds. */
const PATIENCE = 5000;

const DIALOGS = {
  failed: ['cancellationErrorHeader', 'cancellationErrorBody'],
  unclear: ['cancellation_unclear_header', 'cancellation_unclear_body'],
} as const;

interface CancelTripComponentProps {
  tripId: string;
  requestedPickUpTime: string;
  /** Whether the ride can still be cancelled. The result of a started cancellation is shown regardless. */
  isPossible: boolean;
  /** Reloads the ride after the backend's response. */
  onAnswer: (isCancelled: boolean) => Promise<void>;
}

export function CancelTripComponent({ tripId, requestedPickUpTime, isPossible, onAnswer }: CancelTripComponentProps) {
  const [isVisible, setIsVisible] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  const [problem, setProblem] = useState<keyof typeof DIALOGS>();
  const [shown, setShown] = useState(problem); // keeps the text while the dialog closes
  if (problem && problem !== shown) setShown(problem);

  const show = async (ended: Awaited<ReturnType<typeof cancelRide>>) => {
    if (ended.type === 'unclear') {
      ended.later?.then(show);
      return setProblem('unclear');
    }
    const isCancelled = ended.type === 'done';
    if (isCancelled || ended.isRefused) setIsVisible(false);
    await waitAtMost(onAnswer(isCancelled), PATIENCE);
    setProblem(isCancelled ? undefined : 'failed');
  };

  const cancelTrip = async () => {
    setIsLoading(true);
    events.TAXI_TRY_CANCEL_TRIP();
    await show(await cancelRide({ tripId, isInGoodTime: isInGoodTime(requestedPickUpTime) }));
    setIsLoading(false);
  };

  const [header, body] = DIALOGS[shown ?? 'failed'];
  const dialog = (
    <OkDialog
      isVisible={problem !== undefined}
      header={taxiSummaryTexts(header)}
      text={taxiSummaryTexts(body)}
      onPress={() => setProblem(undefined)}
    />
  );
  return (
    <>
      {isPossible ? (
        <IconArrowButton
          text={taxiSummaryTexts('cancel_or_edit_departure')}
          icon={<RefundCardOutline30Icon />}
          onPress={() => setIsVisible(true)}
        />
      ) : null}
      <TaxiCancelTripModal
        isVisible={isVisible}
        onClose={() => setIsVisible(false)}
        isLoading={isLoading}
        onCancelTrip={cancelTrip}
      >
        {isVisible ? dialog : null}
      </TaxiCancelTripModal>
      {isVisible ? null : dialog}
    </>
  );
}
