import type { Moment } from 'moment-timezone';
import { useEffect, useEffectEvent, useState } from 'react';
import { navigationToPreviousStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Box } from '../../../design-system/Box';
import type { TaxiRoute } from '../../../travel/taxi/TaxiAddress';
import { fetchTripStatusForActiveTrip } from '../../../travel/taxi/taxiApi';
import { isTripActiveState } from '../../../travel/taxi/taxiTripState';
import { useTaxiContext } from '../order/TaxiContextProvider';
import { TaxiMap } from '../order/TaxiMap';
import { ActiveTripModal } from './ActiveTripModal';
import { TaxiSelectionScreenOverlay } from './TaxiSelectionScreenOverlay';

interface SelectionParams {
  route: TaxiRoute;
  pickupTime: Moment;
}

/** The first screen of an order: pickup time and addresses. */
export function TaxiSelectionScreen() {
  const navigation = useNavigation();
  const isReady = useGivenOrder(useRouteParams<SelectionParams>());
  const [hasActiveTrip, setHasActiveTrip] = useActiveTripCheck();
  return (
    <Box flex={1} backgroundColor="white">
      <TaxiMap />
      {isReady ? <TaxiSelectionScreenOverlay /> : null}
      <ActiveTripModal
        isVisible={hasActiveTrip}
        goToTaxi={() => setHasActiveTrip(false)}
        onClose={() => {
          setHasActiveTrip(false);
          navigationToPreviousStack(navigation);
        }}
      />
    </Box>
  );
}

/** Copies the given addresses and time into the order. True when done. */
function useGivenOrder({ route, pickupTime }: Partial<SelectionParams>): boolean {
  const { setPickUpAddress, setDropOffAddress, setPickUpTime, setPickupTimeSetExternaly } = useTaxiContext();
  const [isReady, setIsReady] = useState(false);
  const takeOver = useEffectEvent(() => {
    if (route) {
      setPickUpAddress(route.from);
      setDropOffAddress(route.to);
    }
    if (pickupTime) setPickUpTime(pickupTime);
    setPickupTimeSetExternaly(pickupTime !== undefined);
    setIsReady(true);
  });
  useEffect(() => takeOver(), []);
  return isReady;
}

/** Checks in the background whether a taxi is already on its way. */
function useActiveTripCheck() {
  const navigation = useNavigation();
  const [hasActiveTrip, setHasActiveTrip] = useState(false);
  useEffect(() => {
    fetchTripStatusForActiveTrip().then(
      (trip) => trip && navigation.isFocused() && setHasActiveTrip(isTripActiveState(trip.status)),
      () => {},
    );
  }, [navigation]);
  return [hasActiveTrip, setHasActiveTrip] as const;
}
