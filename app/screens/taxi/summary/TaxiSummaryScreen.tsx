import { StackActions, useIsFocused } from '@react-navigation/native';
import moment from 'moment-timezone';
import { useEffect, useState } from 'react';
import useSWR, { type Key } from 'swr';
import { NavigationTopBar } from '../../../components/layout/NavigationTopBar';
import { Page } from '../../../components/layout/Page';
import { RemoteDataBoundary } from '../../../components/RemoteDataBoundary';
import { TaxiStackRoute } from '../../../core/navigation/routes/TaxiStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { GlobalSWRKeys } from '../../../core/remoteData/GlobalSWRKeys';
import { Box } from '../../../design-system/Box';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { fetchTaxiTripDetails } from '../../../travel/taxi/taxiApi';
import type { TaxiTripDetails } from '../../../travel/taxi/taxiTrip';
import { isTripActiveState, TaxiTripStatusEnum } from '../../../travel/taxi/taxiTripState';
import { taxiTexts } from '../taxiTexts';
import { AddressComponent } from './AddressComponent';
import { MissingTrip } from './MissingTrip';
import { PaymentComponent } from './PaymentComponent';
import { SummaryHeader } from './SummaryHeader';
import { SummaryRows } from './SummaryRows';
import { TaxiSummaryStatusBox } from './TaxiSummaryStatusBox';

interface SummaryParams {
  tripId: string;
  /** True when coming from the map, which then doesn't open again. */
  isFollowed?: boolean;
}

/** Details of a booked ride in any state. */
export function TaxiSummaryScreen() {
  const { tripId = '', isFollowed = false } = useRouteParams<SummaryParams>();
  const dataKey: Key = [GlobalSWRKeys.TaxiTripSummary, tripId];
  return (
    <Box flex={1} backgroundColor="white">
      <NavigationTopBar title={taxiTexts('travel_details')} hideCloseButton />
      <RemoteDataBoundary dataKey={dataKey} waiting={<Waiting />} failed={<MissingTrip />}>
        <Summary dataKey={dataKey} tripId={tripId} isFollowed={isFollowed} />
      </RemoteDataBoundary>
    </Box>
  );
}

const Waiting = () => (
  <Box flex={1} justifyContent="center" alignItems="center">
    <ContentLoader />
  </Box>
);

const MINUTE = 60_000;

function Summary({ dataKey, tripId, isFollowed }: Required<SummaryParams> & { dataKey: Key }) {
  const isFocused = useIsFocused();
  const fetchDetails = () => fetchTaxiTripDetails(tripId);
  const {
    data: taxiTrip,
    isValidating,
    mutate,
  } = useSWR(dataKey, fetchDetails, {
    revalidateOnMount: true,
    refreshInterval: isFocused ? MINUTE : 0,
  });
  // Reloads on return, because the map or the rating may have changed the ride.
  const [wasLeft, setWasLeft] = useState(false);
  useEffect(() => {
    if (!isFocused) setWasLeft(true);
    else if (wasLeft) {
      setWasLeft(false);
      mutate().catch(() => {});
    }
  }, [isFocused, wasLeft, mutate]);

  // The cache of an earlier visit may be out of date.
  const isSentOn = useSendOnToMap(tripId, isValidating ? undefined : taxiTrip, isFollowed);
  if (!taxiTrip || isSentOn) return <Waiting />;
  const reload = async (isCancelled: boolean) => {
    // The cancellation is certain, even if reloading fails.
    const known = isCancelled ? { ...taxiTrip, status: TaxiTripStatusEnum.CANCELED_BY_USER } : taxiTrip;
    await mutate(known).catch(() => {});
  };
  return (
    <Page padding={3} gap={3}>
      <TaxiSummaryStatusBox tripStatus={taxiTrip.status} />
      <SummaryHeader route={taxiTrip.route} />
      <AddressComponent
        pickUpTime={moment(taxiTrip.requestedPickUpTime)}
        companyName={taxiTrip.companyName}
        companyPhoneNumber={taxiTrip.companyPhoneNumber}
        companyEmail={taxiTrip.companyEmail}
        bookingNumber={taxiTrip.bookingNumber}
      />
      <PaymentComponent taxiTrip={taxiTrip} />
      <SummaryRows tripId={tripId} taxiTrip={taxiTrip} reload={reload} />
    </Page>
  );
}

/** The map opens for a car that is on its way. A ride booked for later is shown here. */
const isWorthFollowing = ({ status, requestedPickUpTime }: TaxiTripDetails) =>
  isTripActiveState(status) &&
  (status !== TaxiTripStatusEnum.UNASSIGNED || moment(requestedPickUpTime).isBefore(moment()));

/** Replaces the summary by the map, at most once. Returns true until that is decided. */
function useSendOnToMap(tripId: string, taxiTrip: TaxiTripDetails | undefined, isFollowed: boolean): boolean {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [isDecided, setIsDecided] = useState(isFollowed);
  useEffect(() => {
    if (isDecided || !taxiTrip || !isFocused) return;
    setIsDecided(true);
    if (!isWorthFollowing(taxiTrip)) return;
    const { companyName, route } = taxiTrip;
    const activeTrip = { tripId, offer: { companyDetails: { name: companyName } }, route };
    navigation.dispatch(StackActions.replace(TaxiStackRoute.TAXI_TRACKING, { activeTrip }));
  }, [isDecided, taxiTrip, isFocused, navigation, tripId]);
  return !isDecided;
}
