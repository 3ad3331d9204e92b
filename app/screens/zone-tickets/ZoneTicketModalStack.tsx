import { createStackNavigator } from '@react-navigation/stack';
import { navigationOptionsWithDefaults, whiteHeaderStyle } from '../../components/layout/navigationOptions';
import { screenLoader } from '../../components/screenLoader';
import { ZoneTicketModalStackRoute } from '../../core/navigation/routes/ZoneTicketModalStackRoute';
import { useDataOwnerKey } from '../../core/session/useDataOwnerKey';
import { useTheme } from '../../design-system/OrbelProvider';
import { DiscountAgreementsStack } from '../period-discounts/agreements/DiscountAgreementsStack';
import { SendToOthersReceiptScreen } from './SendToOthersReceiptScreen';
import { ZoneTicketScreen } from './ZoneTicketScreen';
import { zoneTicketTexts } from './zoneTicketTexts';

const Stack = createStackNavigator();

/** Buying a zone ticket, for oneself or for somebody else. */
export function ZoneTicketModalStack() {
  const { colors } = useTheme();
  const holderKey = useDataOwnerKey();
  const headerStyle = { ...whiteHeaderStyle, backgroundColor: colors.seaMist };
  return (
    <Stack.Navigator
      screenOptions={navigationOptionsWithDefaults({ headerStyle, headerMode: 'float' })}
      screenLayout={screenLoader}
    >
      <Stack.Screen
        name={ZoneTicketModalStackRoute.ZONE_TICKET_SCREEN}
        component={ZoneTicketScreen}
        options={{ title: zoneTicketTexts('page_title') }}
      />
      <Stack.Screen
        name={ZoneTicketModalStackRoute.SEND_TO_OTHERS_RECEIPT_SCREEN}
        component={SendToOthersReceiptScreen}
        navigationKey={holderKey} // with the code on it, anybody can take the ticket
        options={{ gestureEnabled: false, headerShown: false }}
      />
      <Stack.Screen
        name={ZoneTicketModalStackRoute.DISCOUNT_AGREEMENTS_STACK}
        component={DiscountAgreementsStack}
        options={{ headerShown: false }}
      />
    </Stack.Navigator>
  );
}
