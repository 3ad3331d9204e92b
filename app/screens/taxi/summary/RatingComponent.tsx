import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import type { TaxiTripDetails } from '../../../travel/taxi/taxiTrip';
import { TaxiTripStatusEnum } from '../../../travel/taxi/taxiTripState';
import { taxiSummaryTexts } from './taxiSummaryTexts';

interface RatingComponentProps {
  tripId: string;
  taxiTrip: Pick<TaxiTripDetails, 'status' | 'hasRating'>;
}

/** Asks for a rating if the ride has none yet. */
export function RatingComponent({ tripId, taxiTrip }: RatingComponentProps) {
  const navigation = useNavigation();
  if (taxiTrip.hasRating || taxiTrip.status !== TaxiTripStatusEnum.FINISHED) return null;
  const openRating = () => navigation.navigate(MainAppRoute.TAXI_RATING_SCREEN, { tripId });
  return (
    <Box flexDirection="row" justifyContent="center" marginTop={2}>
      <Button variant="tertiary" size="md" onPress={openRating}>
        {taxiSummaryTexts('give_feedback_cta')}
      </Button>
    </Box>
  );
}
