import { useState } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { AppHeader, AppHeaderTitle } from '../../../design-system/AppHeader';
import { Box } from '../../../design-system/Box';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { GoneNotice } from '../../../travel/trips/card-parts/GoneNotice';
import { myTripsTexts } from '../../../travel/trips/myTripsTexts';
import type { ItineraryTrip } from '../../../travel/trips/trip';
import { useHeldTicket } from '../../../travel/trips/trips-state/useHeldTicket';
import { isTripExpired } from '../../../travel/trips/tripTimes';
import { tripScreenTexts } from '../tripScreenTexts';
import { MoveTripHere } from './MoveTripHere';
import { TripDetailsContent } from './TripDetailsContent';
import { TripDetailsScrollView } from './TripDetailsScrollView';
import { TripInspectionButton } from './TripInspectionButton';
import { canTripBeRefreshed } from './tripRules';
import { useLiveTrip } from './useLiveTrip';

interface TripDetailsParams {
  trip: ItineraryTrip;
  isCancelled?: boolean;
}

export function TripDetails() {
  const navigation = useNavigation();
  const { trip, isCancelled } = useRouteParams<TripDetailsParams>();
  return (
    <Box flex={1} backgroundColor="white">
      <AppHeader onGoBack={navigation.goBack}>
        <AppHeaderTitle variant="lg" heading={tripScreenTexts('trip_details')} />
      </AppHeader>
      {trip ? <LiveTripDetails trip={trip} isCancelled={isCancelled ?? false} /> : null}
    </Box>
  );
}

function LiveTripDetails({ trip: given, isCancelled }: Required<TripDetailsParams>) {
  const { ticket: held, isHeld, isGone } = useHeldTicket(given);
  const { trip, isRefreshing, refresh } = useLiveTrip(held);
  const [scrollIsOnTop, setScrollIsOnTop] = useState(true);
  const isOut = isCancelled || isGone;
  // The list may drop a trip whose scheduled arrival has passed, although the train is late.
  const canBeShown = !isOut && (isHeld || !isTripExpired(trip));
  return (
    <>
      <TripDetailsScrollView
        isRefreshing={isRefreshing}
        onRefresh={canTripBeRefreshed(trip) ? refresh : undefined}
        scrollIsOnTop={scrollIsOnTop}
        onScrollIsOnTop={setScrollIsOnTop}
      >
        <TripDetailsContent
          trip={trip}
          isCancelled={isOut}
          notice={isOut ? <OutOfUse isCancelled={isCancelled} /> : isHeld ? <MoveTripHere trip={held} /> : null}
          isStepfare={held.isStepfare ?? false}
        />
      </TripDetailsScrollView>
      {canBeShown ? (
        <TripInspectionButton trip={{ ...held, itinerary: trip.itinerary }} scrollIsOnTop={scrollIsOnTop} />
      ) : null}
    </>
  );
}

/** Without this notice, the trip would look as if it were still valid. */
const OutOfUse = ({ isCancelled }: { isCancelled: boolean }) =>
  isCancelled ? (
    <StaticAlert variant="info" marginHorizontal={3} marginTop={3}>
      {myTripsTexts('trip_has_been_cancelled')}
    </StaticAlert>
  ) : (
    <GoneNotice />
  );
