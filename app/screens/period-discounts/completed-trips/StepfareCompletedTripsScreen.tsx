import moment from 'moment-timezone';
import { useLayoutEffect, useState } from 'react';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { Page } from '../../../components/layout/Page';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { TripStackRoute } from '../../../core/navigation/routes/TripStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { getLoadableErrorMessage } from '../../../core/remoteData/LocalLoadable';
import { Box } from '../../../design-system/Box';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { Heading } from '../../../design-system/Heading';
import { Text } from '../../../design-system/Text';
import type { StepfareTrip } from '../../../travel/period-discounts/stepfarePeriod';
import { SendReceiptBottomModal } from '../../../travel/trips/receipt/SendReceiptBottomModal';
import type { Trip } from '../../../travel/trips/trip';
import { useActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { useTripsFromStepfareTrips } from '../overview/useTripsFromStepfareTrips';
import { stepfareTexts as text } from '../stepfareTexts';
import { CompletedTripsErrorView } from './CompletedTripsErrorView';
import { StepfareCompletedTripCard } from './StepfareCompletedTripCard';

interface StepfareCompletedTripsParams {
  stepfareTrips: StepfareTrip[];
  /** The dates of the period. */
  startDate: string;
  endDate: string;
}

/** The trips that were bought within one period, with their receipts. */
export function StepfareCompletedTripsScreen() {
  const params = useRouteParams<StepfareCompletedTripsParams>();
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({ title: text('completed_trips') }), [navigation]);
  return params.stepfareTrips ? <CompletedTrips {...(params as StepfareCompletedTripsParams)} /> : null;
}

function CompletedTrips({ stepfareTrips, startDate, endDate }: StepfareCompletedTripsParams) {
  const activeTrips = useActiveTrips();
  const trips = useTripsFromStepfareTrips(stepfareTrips, activeTrips);
  const [orderId, setOrderId] = useState('');
  const receipt = useDisclosure();
  const sendReceipt = (trip: Trip) => {
    setOrderId(trip.orderId);
    receipt.onOpen();
  };
  // The search for trips only starts when the active trips have loaded.
  const isLoading = trips.state === 'loading' || (trips.state === 'hasNoValue' && activeTrips.tripsState === 'loading');
  return (
    <>
      {trips.state === 'hasValue' && trips.content.length > 0 ? (
        <TripList
          trips={trips.content}
          count={stepfareTrips.length}
          dates={`${getDay(startDate)}–${getDay(endDate)}`}
          onSendReceipt={sendReceipt}
        />
      ) : isLoading ? (
        <ContentLoader flex={1} justifyContent="center" />
      ) : (
        <CompletedTripsErrorView errorMessage={getLoadableErrorMessage(trips, text('load_trips_error'))} />
      )}
      <SendReceiptBottomModal orderId={orderId} isVisible={receipt.isOpen} onClose={receipt.onClose} />
    </>
  );
}

const getDay = (date: string): string => getFormattedDate(moment(date), DateFormat.DateMonthYear);

interface TripListProps {
  trips: Trip[];
  /** The list may lack older trips. */
  count: number;
  dates: string;
  onSendReceipt: (trip: Trip) => void;
}

function TripList({ trips, count, dates, onSendReceipt }: TripListProps) {
  const navigation = useNavigation();
  const unit = count === 1 ? text('completed_trip') : text('completed_trips').toLocaleLowerCase();
  return (
    <Page backgroundColor="lightGrey" padding={3} gap={3}>
      <Box gap={1}>
        <Heading variant="lg" fontWeight="bold">{`${count} ${unit}`}</Heading>
        <Text variant="sm" fontWeight="bold" backgroundColor="blonde" alignSelf="flex-start">
          {dates}
        </Text>
      </Box>
      {trips.map((trip, index) => (
        <StepfareCompletedTripCard
          // biome-ignore lint/suspicious/noArrayIndexKey: an order can hold two trips, and the list never changes
          key={`${trip.orderId}${index}`}
          trip={trip}
          handleSendReciept={() => onSendReceipt(trip)}
          onNavigateToTrip={() =>
            navigation.navigate(MainAppRoute.TRIP_STACK, { screen: TripStackRoute.TRIP_DETAILS, params: { trip } })
          }
        />
      ))}
    </Page>
  );
}
