import { useCallback, useEffect } from 'react';
import { Vibration } from 'react-native';
import { Column } from '../../../components/layout/Column';
import { Page } from '../../../components/layout/Page';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { useBackHandler, useNoSwipeBack } from '../../../core/navigation/backHandling';
import { openTab } from '../../../core/navigation/openTab';
import { HomeScreenStackRoute } from '../../../core/navigation/routes/HomeScreenStackRoute';
import { TabNavigatorRoute } from '../../../core/navigation/routes/TabNavigatorRoute';
import { tryToResetCurrentTabStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Button } from '../../../design-system/Button';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { showPaidOrderAtHome } from '../../../travel/trips/after-purchase/showPaidOrderAtHome';
import { forceReloadActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { FlexRideInfo } from './FlexRideInfo';
import { flexRideReceiptTexts } from './flexRideReceiptTexts';

const analyticsEvents = createAnalyticsEvents('RECEIPT_GO_TO_HOME_SCREEN');
const VIBRATION = 200;

/** The receipt for a journey that was booked with a flex ticket. */
export function FlexRideReceiptScreen() {
  const navigation = useNavigation();
  const { bookingDetails } = useRouteParams<{ bookingDetails: BookingDetails }>();
  const bookingId = bookingDetails?.id;
  useEffect(() => Vibration.vibrate(VIBRATION), []);
  // The purchase is over: there is no way back into it.
  useBackHandler(useCallback(() => true, []));
  useNoSwipeBack();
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
    <Page isFullWidth>
      <FlexRideInfo />
      <Column alignItems="center" padding={3}>
        <Button variant="primary" size="lg" onPress={goHome}>
          {flexRideReceiptTexts('go_to_home_screen')}
        </Button>
      </Column>
    </Page>
  );
}
