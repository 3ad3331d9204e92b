import moment from 'moment-timezone';
import { useState } from 'react';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { RefundCardOutline30Icon } from '../../../design-system/icons';
import { cancelTaxiTrip } from '../../../travel/taxi/taxiApi';
import { taxiTexts } from '../../../travel/taxi/taxiTexts';
import { forceReloadActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { deleteTimestampOfLastTrip } from '../order/lastTaxiTrip';
import { IconArrowButton } from '../parts/IconArrowButton';
import { OkDialog } from '../parts/OkDialog';
import { TaxiCancelTripModal } from './TaxiCancelTripModal';

const events = createAnalyticsEvents(
  'TAXI_TRY_CANCEL_TRIP',
  'TAXI_CANCEL_BOOKING',
  'TAXI_CANCEL_TRIP_SUCCESS',
  'TAXI_CANCEL_TRIP_FAILED',
);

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
    try {
      const { successfullyCancelled } = await cancelTaxiTrip(tripId);
      if (successfullyCancelled && isInGoodTime) events.TAXI_CANCEL_BOOKING();
      if (successfullyCancelled) events.TAXI_CANCEL_TRIP_SUCCESS();
      else events.TAXI_CANCEL_TRIP_FAILED();
      deleteTimestampOfLastTrip();
      forceReloadActiveTrips();
      setIsVisible(false);
      setHasFailed(!successfullyCancelled);
      await onCancelled();
    } catch {
      setHasFailed(true);
    }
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
