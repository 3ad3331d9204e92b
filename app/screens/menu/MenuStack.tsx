import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { navigationOptionsWithDefaults } from '../../components/layout/navigationOptions';
import { screenLoader } from '../../components/screenLoader';
import { MenuStackRoute } from '../../core/navigation/routes/MenuStackRoute';
import { useLoginState } from '../../core/session/loginState';
import { useDataOwner } from '../../core/session/userIdAtom';
import { operatingSystem } from '../../platform/operatingSystem';
import { LoyaltyProgramStack } from '../canopy';
import { DeveloperStack } from '../developer';
import { FavoritesStack } from '../favourites';
import { OrbelStack } from '../gallery';
import { HelpAndContactScreen } from '../help';
import { MyPlacesScreen } from '../my-places';
import { MessageInbox } from '../notifications';
import { AddEditPassengerScreen, OverviewScreen } from '../passengers';
import { NetsTerminal, PaymentScreen } from '../payment';
import { DiscountAgreementsStack } from '../period-discounts';
import { TicketsStack } from '../tickets';
import { NotificationsGroup } from '../train-alerts';
import {
  ChangePasswordScreen,
  ConsentsSettingsScreen,
  DeleteProfileScreen,
  LoginScreen,
  MyProfileScreen,
  PrivacyScreen,
  ProfileDetailsScreen,
  ReceiptPreference,
} from '../user-account';
import { getMenuTitle } from './getMenuTitle';
import { MenuScreen } from './MenuScreen';
import { ChangeLanguageScreen, ChangeRegionScreen, MenuSettingsScreen } from './menuScreens';

const Stack = createStackNavigator();
/** In browsers, a floating header would come after the stacks with their own headers in the tab order. */
const headerMode = operatingSystem.name === 'web' ? 'screen' : 'float';

// biome-ignore lint/suspicious/noExplicitAny: each screen takes the parameters of its own route
type Screens = [route: MenuStackRoute, component: ComponentType<any>][];

const PassengerFavoritesStack: Screens = [
  [MenuStackRoute.OVERVIEW_SCREEN, OverviewScreen],
  [MenuStackRoute.ADD_EDIT_PASSENGER_SCREEN, AddEditPassengerScreen],
];

const always: Screens = [
  [MenuStackRoute.MENU_SCREEN, MenuScreen],
  [MenuStackRoute.MY_TICKETS, TicketsStack],
  [MenuStackRoute.HELP_AND_CONTACT, HelpAndContactScreen],
  [MenuStackRoute.PRIVACY, PrivacyScreen],
  [MenuStackRoute.DELETE_PROFILE, DeleteProfileScreen],
  [MenuStackRoute.DEVELOPER, DeveloperStack],
  [MenuStackRoute.ORBEL, OrbelStack],
  ...PassengerFavoritesStack,
  [MenuStackRoute.MENU_SETTINGS, MenuSettingsScreen],
  [MenuStackRoute.CHANGE_LANGUAGE, ChangeLanguageScreen],
  [MenuStackRoute.CHANGE_REGION, ChangeRegionScreen],
];

const signedIn: Screens = [
  ...FavoritesStack.signedIn,
  [MenuStackRoute.MY_PROFILE, MyProfileScreen],
  [MenuStackRoute.CHANGE_PASSWORD, ChangePasswordScreen],
  [MenuStackRoute.PROFILE_PAYMENT, PaymentScreen],
  [MenuStackRoute.NETS_TERMINAL, NetsTerminal],
  [MenuStackRoute.CONSENTS_SETTINGS, ConsentsSettingsScreen],
  [MenuStackRoute.LOYALTY_PROGRAM, LoyaltyProgramStack],
  [MenuStackRoute.DISCOUNT_AGREEMENTS, DiscountAgreementsStack],
];

/** Screens that need a login. If it expires, they keep their state until the traveller signs in again. */
const own: Screens = [
  [MenuStackRoute.PROFILE_DETAILS, ProfileDetailsScreen],
  [MenuStackRoute.RECEIPT_PREFERENCE, ReceiptPreference],
  [MenuStackRoute.MY_PLACES, MyPlacesScreen],
  [MenuStackRoute.MESSAGE_INBOX, MessageInbox],
];

const signedOut: Screens = [...FavoritesStack.signedOut, [MenuStackRoute.LOGIN, LoginScreen]];

/** All screens outside the two tabs. The available screens change when the traveller signs in or out. */
export function MenuStack() {
  const [{ isLoggedIn }] = useLoginState();
  const hasHolder = useDataOwner() !== null;
  return (
    <Stack.Navigator screenOptions={() => navigationOptionsWithDefaults({ headerMode })} screenLayout={screenLoader}>
      {[...always, ...(hasHolder ? own : []), ...(isLoggedIn ? signedIn : signedOut)].map(([route, component]) => {
        const title = getMenuTitle(route);
        return (
          <Stack.Screen
            key={route}
            name={route}
            component={component}
            options={{ title, headerShown: title !== undefined }}
          />
        );
      })}
      {NotificationsGroup.map(([name, component, getTitle]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={component}
          options={({ route }) => ({ title: getTitle(route.params) })}
        />
      ))}
    </Stack.Navigator>
  );
}
