import { createStackNavigator } from '@react-navigation/stack';
import { navigationOptionsWithDefaults } from '../../../components/layout/navigationOptions';
import { screenLoader } from '../../../components/screenLoader';
import { MultiModalBookingStackRoute } from '../../../core/navigation/routes/MultiModalBookingStackRoute';
import { StepfareOverviewScreen } from '../../period-discounts/overview/StepfareOverviewScreen';
import { ContactInformationScreen } from './contact/ContactInformationScreen';
import { FlexRideReceipt } from './FlexRideReceipt';
import type { PriceConfigurationParams } from './multiModalParams';
import { OrderSummaryScreen } from './order-summary/OrderSummaryScreen';
import { PersonnelTicketScreen } from './personnel-ticket/PersonnelTicketScreen';
import { PriceConfigurationScreen } from './price-configuration/PriceConfigurationScreen';
import { useLeaveBooking } from './useLeaveBooking';

const Stack = createStackNavigator();

/** The older way of buying a journey. */
export function MultiModalBookingStack() {
  useLeaveBooking();
  return (
    <Stack.Navigator
      screenOptions={() => navigationOptionsWithDefaults({ headerShown: false })}
      screenLayout={screenLoader}
    >
      <Stack.Screen name={MultiModalBookingStackRoute.PERSONNEL_TICKET} component={PersonnelTicketScreen} />
      <Stack.Screen
        name={MultiModalBookingStackRoute.PRICE_CONFIGURATION}
        component={PriceConfigurationScreen}
        // Each journey of the order gets a screen of its own.
        getId={({ params }) => String((params as PriceConfigurationParams | undefined)?.journeyIndex)}
      />
      <Stack.Screen name={MultiModalBookingStackRoute.ORDER_SUMMARY} component={OrderSummaryScreen} />
      <Stack.Screen name={MultiModalBookingStackRoute.CONTACT_INFORMATION} component={ContactInformationScreen} />
      <Stack.Screen
        name={MultiModalBookingStackRoute.LADDERFARE_OVERVIEW}
        component={StepfareOverviewScreen}
        options={{ headerShown: true }}
      />
      <Stack.Screen
        name={MultiModalBookingStackRoute.FLEX_RIDE_RECEIPT}
        component={FlexRideReceipt}
        options={{ gestureEnabled: false }}
      />
    </Stack.Navigator>
  );
}
