import { StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Separator } from '../../../components/layout/Separator';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { type Navigation, useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { ArrowRightOutline24Icon, TaxiOutline30Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import type { PositionPair } from '../../../travel/taxi/taxiApi';
import type { ActiveTaxiTrip } from './activeTaxiTrip';
import { EstimatedWaitingTimeBadge } from './EstimatedWaitingTimeBadge';
import { trackingTexts } from './trackingTexts';
import { UnassignedAnimation } from './UnassignedAnimation';

/** Shown while the ride's status is unknown. */
export const DefaultFooter = () => (
  <Box width="100%" overflow="hidden">
    <UnassignedAnimation />
  </Box>
);

interface UnassignedFooterProps {
  goToDetails: () => void;
  companyName: string;
}

/** Shown while the company looks for a car. */
export const UnassignedFooter = ({ goToDetails, companyName }: UnassignedFooterProps) => (
  <Box width="100%" overflow="hidden">
    <UnassignedAnimation companyName={companyName} />
    <GoToDetailsFooter goToTripDetails={goToDetails} />
  </Box>
);

const GoToDetailsFooter = ({ goToTripDetails }: { goToTripDetails: () => void }) => (
  <Box width="100%">
    <Separator />
    <Box alignItems="flex-end" paddingHorizontal={3}>
      <Button variant="ghost" size="md" rightIcon={<ArrowRightOutline24Icon />} onPress={goToTripDetails}>
        {trackingTexts('see_travel_details')}
      </Button>
    </Box>
  </Box>
);

interface ActiveTripContentProps {
  carPosition?: PositionPair | undefined;
  destination?: PositionPair | undefined;
  headerText: string;
  carId?: string | undefined;
  passengerIsInTaxi: boolean;
  goToTripDetails: () => void;
}

/** Shown once a car is assigned. */
export const ActiveTripContent = ({
  carPosition,
  destination,
  headerText,
  carId,
  passengerIsInTaxi,
  goToTripDetails,
}: ActiveTripContentProps) => (
  <Box width="100%">
    {carPosition && destination ? (
      <EstimatedWaitingTimeBadge
        carPosition={carPosition}
        destination={destination}
        passengerIsInTaxi={passengerIsInTaxi}
      />
    ) : null}
    <Box alignItems="center" padding={3} gap={2}>
      <Box flexDirection="row" alignItems="center" gap={1}>
        <TaxiOutline30Icon />
        {carId ? <Text variant="md">{carId}</Text> : null}
      </Box>
      <TrackingFooterHeader headerText={headerText} />
    </Box>
    <GoToDetailsFooter goToTripDetails={goToTripDetails} />
  </Box>
);

const TrackingFooterHeader = ({ headerText }: { headerText: string }) => (
  <Text variant="lg" fontWeight="bold" textAlign="center" accessibilityRole="header">
    {headerText}
  </Text>
);

/** After the ride, opens the rating in place of the map, which has nothing left to show. */
export function FinishedRatingFooter({ activeTrip }: { activeTrip: ActiveTaxiTrip }) {
  const navigation = useNavigation();
  const openRating = useEffectEvent(() => {
    const getTaxiRatingParams = () => ({ tripId: activeTrip.tripId });
    const main = navigation.getParent<Navigation>();
    main?.dispatch(StackActions.replace(MainAppRoute.TAXI_RATING_SCREEN, getTaxiRatingParams()));
  });
  // Runs once, although the status is polled repeatedly.
  useEffect(() => openRating(), []);
  return null;
}
