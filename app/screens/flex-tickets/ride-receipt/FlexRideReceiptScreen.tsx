import { useCallback, useEffect } from 'react';
import { ScrollView, Vibration } from 'react-native';
import { ScreenViewV2 } from '../../../components/layout/ScreenViewV2';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { useBackHandler } from '../../../core/navigation/backHandling';
import { openTab } from '../../../core/navigation/openTab';
import { HomeScreenStackRoute } from '../../../core/navigation/routes/HomeScreenStackRoute';
import { TabNavigatorRoute } from '../../../core/navigation/routes/TabNavigatorRoute';
import { tryToResetCurrentTabStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { useTheme } from '../../../design-system/OrbelProvider';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { showPaidOrderAtHome } from '../../../travel/trips/after-purchase/showPaidOrderAtHome';
import { forceReloadActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { FlexRideInfo } from './FlexRideInfo';
import { flexRideReceiptTexts } from './flexRideReceiptTexts';

const analyticsEvents = createAnalyticsEvents('RECEIPT_GO_TO_HOME_SCREEN');
const VIBRATION = 200;

/** The end of a booking that a flex ticket has paid. */
export function FlexRideReceiptScreen() {
  const navigation = useNavigation();
  const { colors } = useTheme();
  const { bookingDetails } = useRouteParams<{ bookingDetails: BookingDetails }>();
  const bookingId = bookingDetails?.id;
  useEffect(() => Vibration.vibrate(VIBRATION), []);
  // The purchase is over: there is no way back into it.
  useBackHandler(useCallback(() => true, []));
  useEffect(() => {
    if (bookingId) showPaidOrderAtHome(bookingId);
  }, [bookingId]);

  const goHome = () => {
    forceReloadActiveTrips();
    tryToResetCurrentTabStack(navigation);
    openTab(navigation, TabNavigatorRoute.HOME_SCREEN_STACK, HomeScreenStackRoute.HOME_SCREEN);
    analyticsEvents.RECEIPT_GO_TO_HOME_SCREEN();
  };
  return (
    <ScreenViewV2 backgroundColor={colors.seaMist}>
      <ScrollView style={{ backgroundColor: colors.white }}>
        <FlexRideInfo />
        <Box alignItems="center" padding={3}>
          <Button variant="primary" size="lg" onPress={goHome}>
            {flexRideReceiptTexts('go_to_home_screen')}
          </Button>
        </Box>
      </ScrollView>
    </ScreenViewV2>
  );
}
