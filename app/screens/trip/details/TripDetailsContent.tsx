import type { ReactNode } from 'react';
import { Column } from '../../../components/layout/Column';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { TripStackRoute } from '../../../core/navigation/routes/TripStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { isAnyLegTavoTrain } from '../../../travel/leg-cards/live/isAnyLegTavoTrain';
import type { Leg } from '../../../travel/legs/Leg';
import { References } from '../../../travel/trips/card-parts/References';
import { myTripsTexts } from '../../../travel/trips/myTripsTexts';
import type { ItineraryTrip } from '../../../travel/trips/trip';
import { isTripExpired } from '../../../travel/trips/tripTimes';
import { LivePositionDialog } from '../../travel-planner/details/LivePositionDialog';
import { TripLegCards } from '../leg-cards/TripLegCards';
import { TripSummaryHeader } from '../summary/TripSummaryHeader';
import { TripActions } from './TripActions';
import { getTotalPriceText } from './tripRules';

interface TripDetailsContentProps {
  trip: ItineraryTrip;
  isCancelled: boolean;
  isStepfare: boolean;
  /** Shown above the journey if the tickets are cancelled or on another phone. */
  notice: ReactNode;
}

export function TripDetailsContent({ trip, isCancelled, isStepfare, notice }: TripDetailsContentProps) {
  const navigation = useNavigation();
  const hasLiveMap = useFeatureFlag('show-live-map');
  const { itinerary, orderId, externalReferences = [] } = trip;
  const navigateToMap = (selectedLeg?: Leg) => {
    remoteLogger.info(LogSource.DEVIATION, 'Map-view opened from bought ticket');
    const { departureTime: departure, arrivalTime: arrival } = itinerary;
    navigation.navigate(hasLiveMap ? TripStackRoute.ITINERARY_LIVE_MAP : TripStackRoute.TRIP_DETAILS_MAP, {
      selectedLeg,
      itinerary: hasLiveMap ? { ...itinerary, departure, arrival } : itinerary,
    });
  };
  return (
    <>
      <Box backgroundColor="white">
        <TripSummaryHeader trip={trip} isLadderfare={isStepfare} />
        <Column>
          {notice}
          <TripLegCards
            isCancelled={isCancelled}
            isOver={isTripExpired(trip)}
            itinerary={itinerary}
            onLegSelected={navigateToMap}
            navigateToMap={() => navigateToMap()}
          />
          <Box marginTop={7} marginHorizontal={3} marginBottom={2}>
            <TotalPrice trip={trip} />
            <References orderId={orderId} externalReferences={externalReferences} showBookmarkIcon={false} />
          </Box>
        </Column>
      </Box>
      <Column paddingHorizontal={3} marginBottom={9}>
        <TripActions trip={trip} isCancelled={isCancelled} isStepfare={isStepfare} onOpenMap={() => navigateToMap()} />
      </Column>
      {hasLiveMap && isAnyLegTavoTrain(itinerary.legs) ? (
        <LivePositionDialog onShowMap={navigateToMap} origin="bought ticket" />
      ) : null}
    </>
  );
}

function TotalPrice({ trip }: Pick<TripDetailsContentProps, 'trip'>) {
  const price = getTotalPriceText(trip);
  return price ? <Text variant="md" fontWeight="bold">{`${myTripsTexts('total_price')}: ${price}`}</Text> : null;
}
