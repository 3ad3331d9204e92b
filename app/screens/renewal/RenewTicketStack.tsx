import { createStackNavigator } from '@react-navigation/stack';
import { navigationOptionsWithDefaults } from '../../components/layout/navigationOptions';
import { screenLoader } from '../../components/screenLoader';
import { RenewTicketStackRoute } from '../../core/navigation/routes/RenewTicketStackRoute';
import { LoadingRenewSeasonTicketScreen } from './LoadingRenewSeasonTicketScreen';
import { RenewSeasonTicketScreen } from './RenewSeasonTicketScreen';
import { RenewTicketOldScreen } from './RenewTicketOldScreen';

const Stack = createStackNavigator();

/** The renewal of season tickets. */
export const RenewTicketStack = () => (
  <Stack.Navigator screenOptions={navigationOptionsWithDefaults({ headerShown: false })} screenLayout={screenLoader}>
    <Stack.Screen name={RenewTicketStackRoute.RENEW_TICKET_OLD_SCREEN} component={RenewTicketOldScreen} />
    <Stack.Screen name={RenewTicketStackRoute.RENEW_SEASON_TICKET_SCREEN} component={RenewSeasonTicketScreen} />
    <Stack.Screen
      name={RenewTicketStackRoute.LOADING_RENEW_SEASON_TICKET_SCREEN}
      component={LoadingRenewSeasonTicketScreen}
    />
  </Stack.Navigator>
);
