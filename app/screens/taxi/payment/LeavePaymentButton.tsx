import { useCallback } from 'react';
import { openTab } from '../../../core/navigation/openTab';
import { HomeScreenStackRoute } from '../../../core/navigation/routes/HomeScreenStackRoute';
import { TabNavigatorRoute } from '../../../core/navigation/routes/TabNavigatorRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Button } from '../../../design-system/Button';
import { taxiTexts } from '../taxiTexts';

/** Goes to the home screen, which shows the tickets and also follows the open payment. */
export function useLeavePayment(): () => void {
  const navigation = useNavigation();
  return useCallback(
    () => openTab(navigation, TabNavigatorRoute.HOME_SCREEN_STACK, HomeScreenStackRoute.HOME_SCREEN),
    [navigation],
  );
}

/** Leads home, not to the order form: a new order during an open payment could bring a second taxi. */
export const LeavePaymentButton = () => (
  <Button variant="tertiary" size="lg" marginTop={4} onPress={useLeavePayment()}>
    {taxiTexts('go_to_home_screen')}
  </Button>
);
