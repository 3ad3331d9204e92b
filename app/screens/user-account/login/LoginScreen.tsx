import { Page } from '../../../components/layout/Page';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { NewProfileStackRoute } from '../../../core/navigation/routes/NewProfileStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useLoginState } from '../../../core/session/loginState';
import { MyProfileScreen } from '../profile/MyProfileScreen';
import { Login } from './Login';
import { nextScreenAfterLogin } from './nextScreenAfterLogin';
import { PrivacyLink } from './PrivacyLink';

interface LoginScreenParams {
  /** Opens the trips after the sign-in. */
  fromMyTripsButton: boolean;
}

export function LoginScreen() {
  const navigation = useNavigation();
  const { fromMyTripsButton } = useRouteParams<LoginScreenParams>();
  const [{ isLoggedIn }] = useLoginState();
  // In the home tab, this screen stays open after the sign-in.
  if (isLoggedIn) return <MyProfileScreen />;

  const openRegistration = () =>
    navigation.navigate(MainAppRoute.NEW_PROFILE_STACK, {
      screen: NewProfileStackRoute.UPDATE_PERSONAL_INFORMATION,
      params: {},
    });
  return (
    <Page paddingHorizontal={3} paddingBottom={6}>
      <Login
        showLoginHeader
        onProfileCreated={openRegistration}
        onLoginCompleted={() => nextScreenAfterLogin(navigation, fromMyTripsButton)}
      />
      <PrivacyLink />
    </Page>
  );
}
