/*
 * Sets up the Norwegian train purchase as a stack of search, supplements and order summary. The
 * supplements screen is optional: the search skips it when the product has none, so the summary
 * can be reached from either screen and must cope with parameters that lack selected supplements.
 * The search is listed first and opens by default.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { blueGreyHeaderStyle, navigationOptionsWithDefaults } from '../../../components/layout/navigationOptions';
import { screenLoader } from '../../../components/screenLoader';
import { SeasonTicketTrainStackRoute } from '../../../core/navigation/routes/SeasonTicketTrainStackRoute';
import { seasonTicketPurchaseTexts } from '../../period-purchase/seasonTicketPurchaseTexts';
import { PaySeasonTicketPage } from '../PaySeasonTicketPage';
import { SeasonTicketTrainSearchScreen } from './SeasonTicketTrainSearchScreen';
import { SupplementProductsScreen } from './SupplementProductsScreen';
import { seasonTicketTrainTexts as text } from './seasonTicketTrainTexts';

const Stack = createStackNavigator();

/**
 * Binds the shared payment page to trains. It stays outside the navigator because an inline
 * component would be remounted whenever the stack renders.
 */
const OrderSummaryScreen = () => <PaySeasonTicketPage kind="train" timerLabel="train" />;

/** Buying a season ticket for trains in Norway. */
export const SeasonTicketTrainStack = () => (
  <Stack.Navigator
    screenOptions={navigationOptionsWithDefaults({ headerStyle: blueGreyHeaderStyle, headerMode: 'float' })}
    screenLayout={screenLoader}
  >
    <Stack.Screen
      name={SeasonTicketTrainStackRoute.SEARCH_SCREEN}
      component={SeasonTicketTrainSearchScreen}
      options={{ title: text('search_screen_title') }}
    />
    <Stack.Screen
      name={SeasonTicketTrainStackRoute.SUPPLEMENT_PRODUCTS_SCREEN}
      component={SupplementProductsScreen}
      options={{ title: text('supplement_products_screen_title') }}
    />
    <Stack.Screen
      name={SeasonTicketTrainStackRoute.ORDER_SUMMARY_SCREEN}
      component={OrderSummaryScreen}
      options={{ title: seasonTicketPurchaseTexts('summary_screen_title') }}
    />
  </Stack.Navigator>
);
