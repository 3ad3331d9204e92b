import { createStackNavigator } from '@react-navigation/stack';
import { blueGreyHeaderStyle, navigationOptionsWithDefaults } from '../../../components/layout/navigationOptions';
import { screenLoader } from '../../../components/screenLoader';
import { FlexTicketStackRoute } from '../../../core/navigation/routes/FlexTicketStackRoute';
import { FlexTicketContactInfoScreen } from './FlexTicketContactInfoScreen';
import { FlexTicketOrderSummaryScreen } from './FlexTicketOrderSummaryScreen';
import { flexTicketTexts } from './flexTicketTexts';
import { SearchScreen } from './SearchScreen';

const Stack = createStackNavigator();

/** Buying a number of rides between two Swedish stations. */
export const FlexTicketStack = () => (
  <Stack.Navigator
    screenOptions={navigationOptionsWithDefaults({ headerStyle: blueGreyHeaderStyle, headerMode: 'float' })}
    screenLayout={screenLoader}
  >
    <Stack.Screen
      name={FlexTicketStackRoute.SEARCH_SCREEN}
      component={SearchScreen}
      options={{ title: flexTicketTexts('search_screen_title') }}
    />
    <Stack.Screen
      name={FlexTicketStackRoute.ORDER_SUMMARY_SCREEN}
      component={FlexTicketOrderSummaryScreen}
      options={{ title: flexTicketTexts('summary_screen_title') }}
    />
    <Stack.Screen
      name={FlexTicketStackRoute.CONTACT_INFO_SCREEN}
      component={FlexTicketContactInfoScreen}
      options={{ title: flexTicketTexts('contact_info_screen_title') }}
    />
  </Stack.Navigator>
);
