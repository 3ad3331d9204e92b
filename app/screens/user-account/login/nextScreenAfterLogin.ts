import { getUserJwtToken } from '../../../core/auth/accessToken';
import type { JwtClaims } from '../../../core/auth/parseJwt';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { openTab } from '../../../core/navigation/openTab';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { MenuStackRoute } from '../../../core/navigation/routes/MenuStackRoute';
import { NewProfileStackRoute } from '../../../core/navigation/routes/NewProfileStackRoute';
import { TabNavigatorRoute } from '../../../core/navigation/routes/TabNavigatorRoute';
import { TicketsStackRoute } from '../../../core/navigation/routes/TicketsStackRoute';
import type { Navigation } from '../../../core/navigation/useNavigation';
import { accountEvents } from '../accountEvents';

/**
 * Opens the next screen after a sign-in: an introduction after the first one with Vipps, otherwise the normal screens.
 */
export async function nextScreenAfterLogin(navigation: Navigation, fromMyTripsButton = false): Promise<void> {
  const claims = await getUserJwtToken();
  const vippsScreen = claims && isFromVipps(claims) ? getVippsScreen(claims) : undefined;
  if (vippsScreen) {
    navigation.navigate(MainAppRoute.NEW_PROFILE_STACK, vippsScreen);
  } else if (fromMyTripsButton) {
    navigation.navigate(MenuStackRoute.MY_TICKETS, { screen: TicketsStackRoute.MY_TRIPS });
  } else {
    openTab(navigation, TabNavigatorRoute.SEARCH_AND_BUY_STACK);
  }
}

const isFromVipps = ({ authenticationSource }: JwtClaims) => String(authenticationSource).toLowerCase() === 'vipps';

/** Logs the type of Vipps sign-in, and returns the onboarding screen for it. */
function getVippsScreen({ newUser, isAccountLinked, isVippsFirstTimeLogin, email }: JwtClaims) {
  const log = (message: string) => remoteLogger.info(LogSource.APP_GENERAL, message);
  if (isAccountLinked === true && isVippsFirstTimeLogin === true) {
    log('Vipps login successfully linked with existing account');
    accountEvents.LINKED_ACCOUNT_WITH_VIPPS_SUCCESS();
    if (email)
      return { screen: NewProfileStackRoute.LINKED_PROFILE_WITH_VIPPS_ONBOARDING, params: { userEmail: email } };
  }
  if (newUser === true) {
    log('profile successfully created with Vipps');
    accountEvents.NEW_PROFILE_WITH_VIPPS_SUCCESS();
    return { screen: NewProfileStackRoute.NEW_PROFILE_WITH_VIPPS_ONBOARDING };
  }
  if (isVippsFirstTimeLogin !== true) {
    log('login with Vipps succeeded');
    accountEvents.SIGN_IN_WITH_VIPPS_SUCCESS();
  }
  return undefined;
}
