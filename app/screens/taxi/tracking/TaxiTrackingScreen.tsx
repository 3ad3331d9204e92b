import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { contentWidth } from '../../../components/layout/contentWidth';
import { SpokenTitle } from '../../../components/layout/SpokenTitle';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Box } from '../../../design-system/Box';
import { getBoxShadow } from '../../../design-system/base/getBoxShadow';
import type { MapHandle } from '../../../platform/map/mapTypes';
import { useLocation } from '../../../travel/places/position/useLocation';
import { isTripActiveState, TaxiTripStatusEnum } from '../../../travel/taxi/taxiTripState';
import { forceReloadActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { useGoHome } from '../order/useGoHome';
import { CloseButtonTaxi, LocationButtonTaxi } from '../parts/floatingButtons';
import { useTopOfButtons } from '../parts/useTopOfButtons';
import { taxiTexts } from '../taxiTexts';
import type { ActiveTaxiTrip } from './activeTaxiTrip';
import { getCarPosition } from './getCarPosition';
import { InformationModalTripTracking } from './InformationModalTripTracking';
import { TaxiTrackingDrawer } from './TaxiTrackingDrawer';
import { CAMERA_DURATION, CAMERA_ZOOM, TaxiTrackingMap } from './TaxiTrackingMap';
import { useTripStatus } from './useTripStatus';

export function TaxiTrackingScreen() {
  const { activeTrip } = useRouteParams<{ activeTrip: ActiveTaxiTrip }>();
  return activeTrip ? <Tracking activeTrip={activeTrip} /> : null;
}

function Tracking({ activeTrip }: { activeTrip: ActiveTaxiTrip }) {
  const tripStatus = useTripStatus(activeTrip.tripId);
  const status = tripStatus?.status;
  const isFocused = useIsFocused();
  const position = useLocation(true); // stays current while the traveller walks or rides
  const top = useTopOfButtons();
  const goHome = useGoHome();
  const map = useRef<MapHandle>(null);
  const [isFollowing, setIsFollowing] = useState(true);
  // Each new status makes the camera follow the car again.
  useEffect(() => {
    setIsFollowing(true);
    if (status && !isTripActiveState(status)) forceReloadActiveTrips();
  }, [status]);

  const showMyPosition = () => {
    if (position.status !== 'success') return;
    setIsFollowing(false);
    map.current?.moveCameraTo(position.location, CAMERA_ZOOM, CAMERA_DURATION);
  };
  const ending = status ? getEndWithoutRide(status) : undefined;
  return (
    <Box flex={1} backgroundColor="white">
      <SpokenTitle>{taxiTexts('track_booking_in_map')}</SpokenTitle>
      <TaxiTrackingMap
        ref={map}
        route={activeTrip.route}
        car={getCarPosition(tripStatus)}
        isFollowing={isFollowing}
        onTouchStart={() => setIsFollowing(false)}
      />
      <Box
        pointerEvents="box-none"
        position="absolute"
        flexDirection="row"
        justifyContent="space-between"
        style={{ top, left: 18, right: 18 }}
      >
        {position.status === 'success' ? <LocationButtonTaxi onPress={showMyPosition} /> : <Box />}
        <CloseButtonTaxi onPress={goHome} />
      </Box>
      <TaxiBottomDrawer>
        <TaxiTrackingDrawer activeTrip={activeTrip} tripStatus={tripStatus} />
      </TaxiBottomDrawer>
      {ending && isFocused ? (
        <InformationModalTripTracking {...ending} buttonText={taxiTexts('go_to_home_screen')} onPressButton={goHome} />
      ) : null}
    </Box>
  );
}

/** The message for a ride that won't take place; undefined for all others. */
function getEndWithoutRide(status: string): { headerText?: string; infoText: string } | undefined {
  switch (status) {
    case TaxiTripStatusEnum.NO_SHOW:
      return { headerText: taxiTexts('no_show_header_text'), infoText: taxiTexts('noshow_box_text') };
    case TaxiTripStatusEnum.CANCELED:
    case TaxiTripStatusEnum.CANCELED_BY_USER:
      return { infoText: taxiTexts('trip_has_been_cancelled') };
    case TaxiTripStatusEnum.BOOKING_SERVICE_FAILED:
      return {
        headerText: taxiTexts('could_not_accept_trip_header'),
        infoText: taxiTexts('could_not_accept_trip_body_one'),
      };
    default:
      return undefined;
  }
}

function TaxiBottomDrawer({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Box pointerEvents="box-none" style={[StyleSheet.absoluteFill, { justifyContent: 'flex-end' }]}>
      <Box
        backgroundColor="white"
        borderRadius="lg"
        {...getBoxShadow('lg')}
        style={[contentWidth, { width: '90%', marginBottom: bottom + 12 }]}
      >
        {children}
      </Box>
    </Box>
  );
}
