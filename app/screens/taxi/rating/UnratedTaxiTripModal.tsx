import { useState } from 'react';
import { colors } from '../../../components/colors';
import { LightStatusBar } from '../../../components/layout/LightStatusBar';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { useTurnBetweenTasks } from '../../../core/lifecycle/useTurnBetweenTasks';
import { Box } from '../../../design-system/Box';
import { useSafeAreaInsetsWithFallback } from '../../../design-system/useSafeAreaInsetsWithFallback';
import type { TaxiRatingDetails } from '../../../travel/taxi/taxiTrip';
import { useAppRating } from '../../app-rating';
import { deleteTimestampOfLastTrip } from '../order/lastTaxiTrip';
import { TaxiFullScreenModalBasic } from '../parts/TaxiFullScreenModalBasic';
import { TaxiRatingContainer } from './TaxiRatingContainer';

const events = createAnalyticsEvents('TAXI_USER_IGNORED_RATING_ON_STARTUP', 'APP_RATING_NAVIGATE_FROM_UNRATED_TAXI');

/** Asks only once: closing it in any way drops the question for this ride. */
export function UnratedTaxiTripModal({ missingRating }: { missingRating: TaxiRatingDetails }) {
  const [isWanted, setIsWanted] = useState(true);
  const isVisible = useTurnBetweenTasks('taxiRating', isWanted);
  const [isRatingSuccess, setIsRatingSuccess] = useState(false);
  const { rateOnlyNative } = useAppRating();
  const { top, bottom } = useSafeAreaInsetsWithFallback(['top', 'bottom']);
  const closeModal = () => {
    if (!isRatingSuccess) events.TAXI_USER_IGNORED_RATING_ON_STARTUP();
    deleteTimestampOfLastTrip();
    setIsWanted(false);
  };
  const handleOpenAppRating = () => {
    events.APP_RATING_NAVIGATE_FROM_UNRATED_TAXI();
    rateOnlyNative('APP_RATING_NATIVE_OPENED_FROM_TAXI');
  };
  return (
    <TaxiFullScreenModalBasic isVisible={isVisible} onClose={closeModal} buttonColor="white">
      {isVisible ? <LightStatusBar /> : null}
      <Box flex={1} style={{ backgroundColor: colors.darkGreenContrast, paddingTop: top, paddingBottom: bottom }}>
        <TaxiRatingContainer
          openedFromStart
          tripId={missingRating.tripId}
          handleCloseButtonOnPress={closeModal}
          handleOpenAppRating={handleOpenAppRating}
          isRatingSuccess={isRatingSuccess}
          setIsRatingSuccess={setIsRatingSuccess}
        />
      </Box>
    </TaxiFullScreenModalBasic>
  );
}
