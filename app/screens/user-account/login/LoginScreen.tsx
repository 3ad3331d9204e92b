import { contentWidth } from '../../../components/layout/contentWidth';
import { KeyboardSafeScrollView } from '../../../components/layout/KeyboardSafeScrollView';
import { SIZES } from '../../../components/SIZES';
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
  /** Leads to the trips after the sign-in. */
  fromMyTripsButton: boolean;
}

export function LoginScreen() {
  const navigation = useNavigation();
  const { fromMyTripsButton } = useRouteParams<LoginScreenParams>();
  const [{ isLoggedIn }] = useLoginState();
  // The home tab keeps this screen after the sign-in.
  if (isLoggedIn) return <MyProfileScreen />;

  const openRegistration = () =>
    navigation.navigate(MainAppRoute.NEW_PROFILE_STACK, {
      screen: NewProfileStackRoute.UPDATE_PERSONAL_INFORMATION,
      params: {},
    });
  return (
    <KeyboardSafeScrollView style={[contentWidth, { paddingHorizontal: SIZES.MD, marginBottom: SIZES.XXLG }]}>
      <Login
        showLoginHeader
        onProfileCreated={openRegistration}
        onLoginCompleted={() => nextScreenAfterLogin(navigation, fromMyTripsButton)}
      />
      <PrivacyLink />
    </KeyboardSafeScrollView>
  );
}
