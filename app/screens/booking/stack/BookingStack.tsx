import { createStackNavigator } from '@react-navigation/stack';
import { navigationOptionsWithDefaults } from '../../../components/layout/navigationOptions';
import { screenLoader } from '../../../components/screenLoader';
import { BookingStackRoute } from '../../../core/navigation/routes/BookingStackRoute';
import { DiscountAgreementsStack } from '../../period-discounts/agreements/DiscountAgreementsStack';
import { StepfareOverviewScreen } from '../../period-discounts/overview/StepfareOverviewScreen';
import { AccommodationSelectionScreen } from './accommodation/AccommodationSelectionScreen';
import { AddonSelectionScreen } from './addons/AddonSelectionScreen';
import { ContactInformationScreen } from './contact/ContactInformationScreen';
import { SummaryScreen } from './order-summary/SummaryScreen';
import { PersonnelTicketScreen } from './personnel-ticket/PersonnelTicketScreen';
import { GroupSelectionScreen } from './ticket-type/GroupSelectionScreen';
import { useEndPurchaseOnSignOut } from './useEndPurchaseOnSignOut';
import { useForgetPurchaseOnLeave } from './useForgetPurchaseOnLeave';
import { useSyncChoicesFromOrder } from './useSyncChoicesFromOrder';
import { WheelchairInformationScreen } from './WheelchairInformationScreen';

const Stack = createStackNavigator();

/** The newer way of buying a journey, step by step. */
export function BookingStack() {
  useForgetPurchaseOnLeave();
  useEndPurchaseOnSignOut();
  useSyncChoicesFromOrder();
  return (
    <Stack.Navigator
      screenOptions={() => navigationOptionsWithDefaults({ headerShown: false })}
      screenLayout={screenLoader}
    >
      <Stack.Screen name={BookingStackRoute.PERSONNEL_TICKET} component={PersonnelTicketScreen} />
      <Stack.Screen name={BookingStackRoute.GROUP_SELECTION} component={GroupSelectionScreen} />
      <Stack.Screen name={BookingStackRoute.ACCOMMODATION_SELECTION} component={AccommodationSelectionScreen} />
      <Stack.Screen name={BookingStackRoute.ADDON_SELECTION} component={AddonSelectionScreen} />
      <Stack.Screen name={BookingStackRoute.WHEELCHAIR_INFORMATION} component={WheelchairInformationScreen} />
      <Stack.Screen name={BookingStackRoute.CONTACT_INFORMATION} component={ContactInformationScreen} />
      <Stack.Screen name={BookingStackRoute.SUMMARY} component={SummaryScreen} />
      <Stack.Screen
        name={BookingStackRoute.LADDERFARE_OVERVIEW}
        component={StepfareOverviewScreen}
        options={{ headerShown: true }}
      />
      <Stack.Screen name={BookingStackRoute.DISCOUNT_AGREEMENTS_STACK} component={DiscountAgreementsStack} />
    </Stack.Navigator>
  );
}
