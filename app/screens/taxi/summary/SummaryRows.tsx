import moment from 'moment-timezone';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { Box } from '../../../design-system/Box';
import { CalendarOutline24Icon } from '../../../design-system/icons';
import type { TaxiTripDetails } from '../../../travel/taxi/taxiTrip';
import { isTripActiveState, isTripCancelableState, TaxiTripStatusEnum } from '../../../travel/taxi/taxiTripState';
import { IconArrowButton } from '../parts/IconArrowButton';
import { taxiTexts } from '../taxiTexts';
import { addToCalendar } from './addToCalendar';
import { CancelTripComponent } from './CancelTripComponent';
import { RatingComponent } from './RatingComponent';
import { SendTaxiReceipt } from './SendTaxiReceipt';

interface SummaryRowsProps {
  tripId: string;
  taxiTrip: TaxiTripDetails;
  /** Reloads the ride after a cancellation attempt. */
  reload: (isCancelled: boolean) => Promise<void>;
}

/** Actions for the ride. */
export function SummaryRows({ tripId, taxiTrip, reload }: SummaryRowsProps) {
  useRerenderEvery(60_000);
  const { status, requestedPickUpTime } = taxiTrip;
  const isAhead = isTripActiveState(status) && moment(requestedPickUpTime).isAfter(moment());
  return (
    <Box gap={1}>
      <CancelTripComponent
        tripId={tripId}
        requestedPickUpTime={requestedPickUpTime}
        isPossible={isTripCancelableState(status)}
        onAnswer={reload}
      />
      {isAhead ? <AddTaxiTripToCalenderComponent taxiTrip={taxiTrip} /> : null}
      {status === TaxiTripStatusEnum.FINISHED ? <SendTaxiReceipt tripId={tripId} /> : null}
      <RatingComponent tripId={tripId} taxiTrip={taxiTrip} />
    </Box>
  );
}

const AddTaxiTripToCalenderComponent = ({ taxiTrip }: Pick<SummaryRowsProps, 'taxiTrip'>) => (
  <IconArrowButton
    text={taxiTexts('add_to_calendar_button')}
    icon={<CalendarOutline24Icon />}
    onPress={() => addToCalendar({ ...taxiTrip, pickUpTime: taxiTrip.requestedPickUpTime })}
  />
);
