import { useEffect } from 'react';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { TaxiStackRoute } from '../../../core/navigation/routes/TaxiStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { announce } from '../../../platform/screenReader';
import type { PositionPair } from '../../../travel/taxi/taxiApi';
import type { TaxiTripStatus } from '../../../travel/taxi/taxiTrip';
import { TaxiTripStatusEnum } from '../../../travel/taxi/taxiTripState';
import type { ActiveTaxiTrip } from './activeTaxiTrip';
import { getCarPosition } from './getCarPosition';
import { ActiveTripContent, DefaultFooter, FinishedRatingFooter, UnassignedFooter } from './trackingFooters';
import { getHeaderText, getStateText } from './trackingTexts';

const { UNASSIGNED, ASSIGNED, ON_ITS_WAY, ARRIVED, PASSENGER_ON_BOARD, FINISHED } = TaxiTripStatusEnum;

interface TaxiTrackingDrawerProps {
  activeTrip: ActiveTaxiTrip;
  tripStatus: TaxiTripStatus | undefined;
}

/** Describes the ride's status in words. */
export function TaxiTrackingDrawer({ activeTrip, tripStatus }: TaxiTrackingDrawerProps) {
  const navigation = useNavigation();
  const stateText = getStateText(activeTrip, tripStatus);
  useEffect(() => announce(stateText), [stateText]);

  const navigateToTaxiSummaryScreen = () =>
    navigation.navigate(MainAppRoute.TAXI_STACK, {
      screen: TaxiStackRoute.TAXI_SUMMARY_SCREEN,
      params: { tripId: activeTrip.tripId, isFollowed: true },
      pop: true,
    });

  const status = tripStatus?.status;
  if (status === UNASSIGNED) {
    const { name } = activeTrip.offer.companyDetails;
    return <UnassignedFooter goToDetails={navigateToTaxiSummaryScreen} companyName={name} />;
  }
  if (status === FINISHED) return <FinishedRatingFooter activeTrip={activeTrip} />;
  if (!tripStatus || !(status === ASSIGNED || hasCar(status))) return <DefaultFooter />;
  const { from, to } = activeTrip.route;
  const isInTaxi = status === PASSENGER_ON_BOARD;
  const end = isInTaxi ? to : from;
  const car = hasCar(status) ? getCarPosition(tripStatus) : undefined;
  return (
    <ActiveTripContent
      headerText={getHeaderText(activeTrip, tripStatus)}
      passengerIsInTaxi={isInTaxi}
      carId={hasCar(status) ? tripStatus.trackingStatus?.carId : undefined}
      carPosition={car && ([car.latitude, car.longitude] satisfies PositionPair)}
      destination={[end.latitude, end.longitude]}
      goToTripDetails={navigateToTaxiSummaryScreen}
    />
  );
}

const hasCar = (status?: string) => status === ON_ITS_WAY || status === ARRIVED || status === PASSENGER_ON_BOARD;
