/*
 * Sets up the Swedish train purchase as three screens in one stack: search, order summary and
 * contact details. Each screen passes the ticket on through route parameters, so the later ones
 * depend on having been reached from the one before. The search is listed first and is therefore
 * where the stack opens by default. Titles come from two text bundles, one for trains and one
 * shared by the purchases.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { blueGreyHeaderStyle, navigationOptionsWithDefaults } from '../../../components/layout/navigationOptions';
import { screenLoader } from '../../../components/screenLoader';
import { SeasonTicketTrainSwedenStackRoute } from '../../../core/navigation/routes/SeasonTicketTrainSwedenStackRoute';
import { seasonTicketPurchaseTexts } from '../../period-purchase/seasonTicketPurchaseTexts';
import { seasonTicketTrainTexts } from '../train/seasonTicketTrainTexts';
import { SeasonTicketTrainSwedenContactInfoScreen } from './SeasonTicketTrainSwedenContactInfoScreen';
import { SeasonTicketTrainSwedenOrderSummaryScreen } from './SeasonTicketTrainSwedenOrderSummaryScreen';
import { SeasonTicketTrainSwedenSearchScreen } from './SeasonTicketTrainSwedenSearchScreen';

/**
 * Created once at module level, because a navigator created during a render would be a new
 * component type each time and would lose its navigation state.
 */
const Stack = createStackNavigator();

/** Buying a season ticket for trains in Sweden. */
export const SeasonTicketTrainSwedenStack = () => (
  <Stack.Navigator
    screenOptions={navigationOptionsWithDefaults({ headerStyle: blueGreyHeaderStyle, headerMode: 'float' })}
    screenLayout={screenLoader}
  >
    <Stack.Screen
      name={SeasonTicketTrainSwedenStackRoute.SEARCH_SCREEN}
      component={SeasonTicketTrainSwedenSearchScreen}
      options={{ title: seasonTicketTrainTexts('search_screen_title') }}
    />
    <Stack.Screen
      name={SeasonTicketTrainSwedenStackRoute.ORDER_SUMMARY_SCREEN}
      component={SeasonTicketTrainSwedenOrderSummaryScreen}
      options={{ title: seasonTicketPurchaseTexts('summary_screen_title') }}
    />
    <Stack.Screen
      name={SeasonTicketTrainSwedenStackRoute.CONTACT_INFO_SCREEN}
      component={SeasonTicketTrainSwedenContactInfoScreen}
      options={{ title: seasonTicketPurchaseTexts('contact_info_screen_title') }}
    />
  </Stack.Navigator>
);
