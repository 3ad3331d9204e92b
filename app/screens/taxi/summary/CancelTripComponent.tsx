import moment from 'moment-timezone';
import { useState } from 'react';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { inTime } from '../../../core/lifecycle/inTime';
import { RefundCardOutline30Icon } from '../../../design-system/icons';
import { cancelTaxiTrip } from '../../../travel/taxi/taxiApi';
import { forceReloadActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { deleteTimestampOfLastTrip } from '../order/lastTaxiTrip';
import { IconArrowButton } from '../parts/IconArrowButton';
import { OkDialog } from '../parts/OkDialog';
import { taxiTexts } from '../taxiTexts';
import { TaxiCancelTripModal } from './TaxiCancelTripModal';

const events = createAnalyticsEvents(
  'TAXI_TRY_CANCEL_TRIP',
  'TAXI_CANCEL_BOOKING',
  'TAXI_CANCEL_TRIP_SUCCESS',
  'TAXI_CANCEL_TRIP_FAILED',
);

/** Milliseconds for the ride to be fetched anew, before anybody is told that it goes on. */
const PATIENCE = 5000;

interface CancelTripComponentProps {
  tripId: string;
  requestedPickUpTime: string;
  /** Fetches the ride anew. */
  onCancelled: () => Promise<void>;
}

/** The way out of a ride, as long as no car has taken it. */
export function CancelTripComponent({ tripId, requestedPickUpTime, onCancelled }: CancelTripComponentProps) {
  const [isVisible, setIsVisible] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  const cancelTrip = async () => {
    const isInGoodTime = moment().isBefore(moment(requestedPickUpTime).subtract(15, 'minutes'));
    setIsLoading(true);
    events.TAXI_TRY_CANCEL_TRIP();
    const answer = await cancelTaxiTrip(tripId).catch(() => undefined);
    const isCancelled = answer?.successfullyCancelled === true;
    if (isCancelled && isInGoodTime) events.TAXI_CANCEL_BOOKING();
    if (isCancelled) events.TAXI_CANCEL_TRIP_SUCCESS();
    else if (answer) events.TAXI_CANCEL_TRIP_FAILED();
    if (answer) {
      deleteTimestampOfLastTrip();
      setIsVisible(false);
    }
    forceReloadActiveTrips();
    // Perhaps only the answer got lost, or an earlier one: a cancelled ride takes all of this away with it.
    await inTime(onCancelled(), PATIENCE);
    setHasFailed(!isCancelled);
    setIsLoading(false);
  };

  const failure = (
    <OkDialog
      isVisible={hasFailed}
      header={taxiTexts('cancellationErrorHeader')}
      text={taxiTexts('cancellationErrorBody')}
      onPress={() => setHasFailed(false)}
    />
  );
  return (
    <>
      <IconArrowButton
        text={taxiTexts('cancel_or_edit_departure')}
        icon={<RefundCardOutline30Icon />}
        onPress={() => setIsVisible(true)}
      />
      <TaxiCancelTripModal
        isVisible={isVisible}
        onClose={() => setIsVisible(false)}
        isLoading={isLoading}
        onCancelTrip={cancelTrip}
      >
        {isVisible ? failure : null}
      </TaxiCancelTripModal>
      {isVisible ? null : failure}
    </>
  );
}
