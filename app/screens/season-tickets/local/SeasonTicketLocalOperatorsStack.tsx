/*
 * Sets up a purchase in two steps as a stack navigator: a search for a local operator's ticket,
 * then the shared payment page set to local tickets. The search screen is listed first, so it
 * opens when a caller names no screen. Both screens are wrapped by the same loader and share one
 * header style.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { blueGreyHeaderStyle, navigationOptionsWithDefaults } from '../../../components/layout/navigationOptions';
import { screenLoader } from '../../../components/screenLoader';
import { SeasonTicketLocalOperatorsStackRoute } from '../../../core/navigation/routes/SeasonTicketLocalOperatorsStackRoute';
import { seasonTicketPurchaseTexts } from '../../period-purchase/seasonTicketPurchaseTexts';
import { PaySeasonTicketPage } from '../PaySeasonTicketPage';
import { SeasonTicketLocalOperatorsSearchScreen } from './SeasonTicketLocalOperatorsSearchScreen';
import { SEASON_TICKET_LOCAL_ORIGIN, seasonTicketLocalOperatorsTexts } from './seasonTicketLocalOperatorsTexts';

const Stack = createStackNavigator();

/**
 * Defined at module level because a function written inline as the screen's component would be a
 * new type on every render, which would remount the page and drop its state.
 */
const OrderSummaryScreen = () => <PaySeasonTicketPage kind="local" timerLabel={SEASON_TICKET_LOCAL_ORIGIN} />;

/** Buying a season ticket of a local company. */
export const SeasonTicketLocalOperatorsStack = () => (
  <Stack.Navigator
    screenOptions={navigationOptionsWithDefaults({ headerStyle: blueGreyHeaderStyle, headerMode: 'float' })}
    screenLayout={screenLoader}
  >
    <Stack.Screen
      name={SeasonTicketLocalOperatorsStackRoute.SEARCH_SCREEN}
      component={SeasonTicketLocalOperatorsSearchScreen}
      options={{ title: seasonTicketLocalOperatorsTexts('search_screen_title') }}
    />
    <Stack.Screen
      name={SeasonTicketLocalOperatorsStackRoute.ORDER_SUMMARY_SCREEN}
      component={OrderSummaryScreen}
      options={{ title: seasonTicketPurchaseTexts('summary_screen_title') }}
    />
  </Stack.Navigator>
);
