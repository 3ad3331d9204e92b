import { createStackNavigator } from '@react-navigation/stack';
import { Alert } from '../components/dialogs/Alert';
import { AlertProvider } from '../components/dialogs/AlertOutlet';
import { FallbackBoundary } from '../components/FallbackBoundary';
import { BottomSnackbar } from '../components/messages/BottomSnackbar';
import { screenLoader } from '../components/screenLoader';
import { MainAppRoute } from '../core/navigation/routes/MainAppRoute';
import { useDataOwnerKey } from '../core/session/useDataOwnerKey';
import { CookieDrawer } from '../screens/cookies';
import { useNewOnboarding } from '../screens/onboarding';
import { UnratedTaxiTripContainer } from '../screens/taxi';
import { SunsettingModal } from '../screens/update-prompt';
import { AuthMigrationModal } from '../screens/user-account';
import { LeaveQuestion } from './LeaveQuestion';
import { mainStackScreens, personalScreens, type Screens } from './mainStackScreens';
import { SentTicketOverScreen } from './SentTicketOverScreen';

const Stack = createStackNavigator();
/** In browsers a long screen would otherwise push its footer below the window. */
const cardStyle = { height: '100%' } as const;
const alert = (
  <>
    <Alert />
    <LeaveQuestion />
    <AuthMigrationModal />
  </>
);

const draw = (screens: Screens) =>
  screens.map(([route, component, options]) => (
    <Stack.Screen key={route} name={route} component={component} options={options} />
  ));

/** The root of the navigation: the tabs, all other flows above them, and everything that can appear over any screen. */
export function MainStack() {
  useNewOnboarding();
  return (
    <AlertProvider alert={alert}>
      <Stack.Navigator
        initialRouteName={MainAppRoute.BOTTOM_TAB_NAVIGATOR}
        screenOptions={{ headerShown: false, cardStyle }}
        screenLayout={screenLoader}
      >
        {draw(mainStackScreens)}
        <Stack.Group navigationKey={useDataOwnerKey()}>{draw(personalScreens)}</Stack.Group>
      </Stack.Navigator>
      <FallbackBoundary fallback={null}>
        <UnratedTaxiTripContainer />
        <SunsettingModal />
        <SentTicketOverScreen />
      </FallbackBoundary>
      <BottomSnackbar />
      <CookieDrawer />
    </AlertProvider>
  );
}
