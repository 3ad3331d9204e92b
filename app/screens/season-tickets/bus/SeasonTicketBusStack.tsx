import { createStackNavigator } from '@react-navigation/stack';
import { blueGreyHeaderStyle, navigationOptionsWithDefaults } from '../../../components/layout/navigationOptions';
import { screenLoader } from '../../../components/screenLoader';
import { SeasonTicketBusStackRoute } from '../../../core/navigation/routes/SeasonTicketBusStackRoute';
import { seasonTicketPurchaseTexts } from '../../period-purchase/seasonTicketPurchaseTexts';
import { SeasonTicketBusContactInfoScreen } from './SeasonTicketBusContactInfoScreen';
import { SeasonTicketBusOrderSummaryScreen } from './SeasonTicketBusOrderSummaryScreen';
import { SeasonTicketBusSearchScreen } from './SeasonTicketBusSearchScreen';
import { seasonTicketBusTexts } from './seasonTicketBusTexts';

const Stack = createStackNavigator();

/** Buying a season ticket for the operator's own buses. */
export const SeasonTicketBusStack = () => (
  <Stack.Navigator
    screenOptions={navigationOptionsWithDefaults({ headerStyle: blueGreyHeaderStyle, headerMode: 'float' })}
    screenLayout={screenLoader}
  >
    <Stack.Screen
      name={SeasonTicketBusStackRoute.SEARCH_SCREEN}
      component={SeasonTicketBusSearchScreen}
      options={{ title: seasonTicketBusTexts('search_screen_title') }}
    />
    <Stack.Screen
      name={SeasonTicketBusStackRoute.ORDER_SUMMARY_SCREEN}
      component={SeasonTicketBusOrderSummaryScreen}
      options={{ title: seasonTicketPurchaseTexts('summary_screen_title') }}
    />
    <Stack.Screen
      name={SeasonTicketBusStackRoute.CONTACT_INFO_SCREEN}
      component={SeasonTicketBusContactInfoScreen}
      options={{ title: seasonTicketPurchaseTexts('contact_info_screen_title') }}
    />
  </Stack.Navigator>
);
