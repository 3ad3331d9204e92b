import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { navigationOptionsWithDefaults } from '../components/layout/navigationOptions';
import { screenLoader } from '../components/screenLoader';
import { HomeScreenStackRoute } from '../core/navigation/routes/HomeScreenStackRoute';
import { LoyaltyProgramStack } from '../screens/canopy';
import { DeveloperStack } from '../screens/developer';
import { FlexTicketOverviewScreen } from '../screens/flex-tickets';
import { HelpAndContactScreen } from '../screens/help';
import { HomeScreen } from '../screens/home';
import { ChangeLanguageScreen, ChangeRegionScreen, getMenuTitle, MenuSettingsScreen } from '../screens/menu';
import { MyPlacesScreen } from '../screens/my-places';
import { MessageInbox } from '../screens/notifications';
import { NetsTerminal, PaymentScreen } from '../screens/payment';
import { ReisOverviewScreen, SkyssDiscountOverviewScreen, StepfareOverviewScreen } from '../screens/period-discounts';
import { TicketsStack } from '../screens/tickets';
import {
  ChangePasswordScreen,
  ConsentsSettingsScreen,
  LoginScreen,
  MyProfileScreen,
  PrivacyScreen,
  ProfileDetailsScreen,
} from '../screens/user-account';

const Stack = createStackNavigator();

// biome-ignore lint/suspicious/noExplicitAny: each screen takes the parameters of its own route
const screens: [route: HomeScreenStackRoute, component: ComponentType<any>][] = [
  [HomeScreenStackRoute.HOME_SCREEN, HomeScreen],
  [HomeScreenStackRoute.LOGIN, LoginScreen],
  [HomeScreenStackRoute.PROFILE_DETAILS, ProfileDetailsScreen],
  [HomeScreenStackRoute.CHANGE_PASSWORD, ChangePasswordScreen],
  [HomeScreenStackRoute.CHANGE_LANGUAGE, ChangeLanguageScreen],
  [HomeScreenStackRoute.CHANGE_REGION, ChangeRegionScreen],
  [HomeScreenStackRoute.PROFILE_PAYMENT, PaymentScreen],
  [HomeScreenStackRoute.NETS_TERMINAL, NetsTerminal],
  [HomeScreenStackRoute.HELP_AND_CONTACT, HelpAndContactScreen],
  [HomeScreenStackRoute.PRIVACY, PrivacyScreen],
  [HomeScreenStackRoute.CONSENTS_SETTINGS, ConsentsSettingsScreen],
  [HomeScreenStackRoute.MY_PLACES, MyPlacesScreen],
  [HomeScreenStackRoute.MESSAGE_INBOX, MessageInbox],
  [HomeScreenStackRoute.MY_TICKETS, TicketsStack],
  [HomeScreenStackRoute.DEVELOPER, DeveloperStack],
  [HomeScreenStackRoute.MY_PROFILE, MyProfileScreen],
  [HomeScreenStackRoute.MENU_SETTINGS, MenuSettingsScreen],
  [HomeScreenStackRoute.LOYALTY_PROGRAM, LoyaltyProgramStack],
  [HomeScreenStackRoute.FLEX_TICKET_OVERVIEW, FlexTicketOverviewScreen],
  [HomeScreenStackRoute.STEPFARE_PERIOD_OVERVIEW, StepfareOverviewScreen],
  [HomeScreenStackRoute.REIS_OVERIEW, ReisOverviewScreen],
  [HomeScreenStackRoute.SKYSS_DISCOUNT_OVERVIEW, SkyssDiscountOverviewScreen],
];

/** Screens with their own header, or none. */
const WITHOUT_HEADER: HomeScreenStackRoute[] = [
  HomeScreenStackRoute.HOME_SCREEN,
  HomeScreenStackRoute.MY_TICKETS,
  HomeScreenStackRoute.DEVELOPER,
  HomeScreenStackRoute.LOYALTY_PROGRAM,
];

export function HomeScreenStack() {
  return (
    <Stack.Navigator screenOptions={() => navigationOptionsWithDefaults({})} screenLayout={screenLoader}>
      {screens.map(([route, component]) => (
        <Stack.Screen
          key={route}
          name={route}
          component={component}
          options={{ title: getMenuTitle(route) ?? '', headerShown: !WITHOUT_HEADER.includes(route) }}
        />
      ))}
    </Stack.Navigator>
  );
}
