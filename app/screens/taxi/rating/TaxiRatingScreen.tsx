import { useState } from 'react';
import { LightStatusBar } from '../../../components/layout/LightStatusBar';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { openTab } from '../../../core/navigation/openTab';
import { HomeScreenStackRoute } from '../../../core/navigation/routes/HomeScreenStackRoute';
import { TabNavigatorRoute } from '../../../core/navigation/routes/TabNavigatorRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Box } from '../../../design-system/Box';
import { CloseButton } from '../../../design-system/CloseButton';
import { useSafeAreaInsetsWithFallback } from '../../../design-system/useSafeAreaInsetsWithFallback';
import { getStoreName, useAppRating } from '../../app-rating';
import { taxiTexts } from '../taxiTexts';
import { ratingTexts } from './ratingTexts';
import { TaxiRatingContainer } from './TaxiRatingContainer';

const events = createAnalyticsEvents('TAXI_USER_IGNORED_RATING_AFTER_TRIP');

const analyticEvents = {
  openedFrom: 'APP_RATING_NAVIGATE_FROM_AFTER_TAXI_TRIP',
  clickedYesSuccess: 'APP_RATING_TAXI_CLICKED_YES_SUCCESS',
  clickedYesFail: 'APP_RATING_TAXI_CLICKED_YES_FAIL',
  clickedNo: 'APP_RATING_TAXI_CLICKED_NO',
};

/** Asks for a rating right after a ride. */
export function TaxiRatingScreen() {
  const navigation = useNavigation();
  const { tripId = '' } = useRouteParams<{ tripId: string }>();
  const [isRatingSuccess, setIsRatingSuccess] = useState(false);
  const { rateWithModal } = useAppRating();
  const { top, bottom } = useSafeAreaInsetsWithFallback(['top', 'bottom']);
  const handleCloseButtonOnPress = () => {
    if (!isRatingSuccess) events.TAXI_USER_IGNORED_RATING_AFTER_TRIP();
    openTab(navigation, TabNavigatorRoute.HOME_SCREEN_STACK, HomeScreenStackRoute.HOME_SCREEN);
  };
  const handleOpenAppRating = () => {
    const text = ratingTexts('do_you_want_to_rate_too')(getStoreName());
    rateWithModal(navigation, { header: ratingTexts('good_trip'), text, analyticEvents });
  };
  return (
    <Box flex={1} backgroundColor="darkTeal" style={{ paddingTop: top, paddingBottom: bottom }}>
      <LightStatusBar />
      <TaxiRatingContainer
        key={tripId}
        tripId={tripId}
        openedFromStart={false}
        handleCloseButtonOnPress={handleCloseButtonOnPress}
        handleOpenAppRating={handleOpenAppRating}
        isRatingSuccess={isRatingSuccess}
        setIsRatingSuccess={setIsRatingSuccess}
      />
      <CloseButton
        size="sm"
        color="white"
        accessibilityLabel={taxiTexts('close')}
        onPress={handleCloseButtonOnPress}
        style={{ position: 'absolute', top: (top ?? 0) + 12, right: 18 }}
      />
    </Box>
  );
}
