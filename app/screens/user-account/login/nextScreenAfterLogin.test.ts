import * as accessToken from '../../../core/auth/accessToken';
import type { Navigation } from '../../../core/navigation/useNavigation';
import { recordedAnalytics } from '../../../platform/analytics';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { nextScreenAfterLogin } from './nextScreenAfterLogin';

const getUserJwtToken = jest.spyOn(accessToken, 'getUserJwtToken');

/** Signs in with a token that has these claims. Returns the screen that opens and the analytics events. */
async function signIn(claims: object | undefined, fromMyTripsButton?: boolean) {
  fakeNetwork();
  recordedAnalytics.length = 0;
  getUserJwtToken.mockResolvedValue(claims as Record<string, unknown> | undefined);
  const navigate = jest.fn();
  await nextScreenAfterLogin({ navigate } as unknown as Navigation, fromMyTripsButton);
  expect(navigate).toHaveBeenCalledTimes(1);
  const [route, params] = navigate.mock.calls[0];
  return {
    screen: `${route}/${params.screen}`,
    params: params.params,
    events: recordedAnalytics.map(({ name }) => name),
  };
}

const SEARCH = 'BottomTabNavigator/SearchAndBuyStack';
const LINKED = 'NewProfileStack/LinkedProfileWithVippsOnboardingScreen';
const CREATED = 'NewProfileStack/NewProfileWithVippsOnboardingScreen';
const email = 'kari@example.com';

test.each([
  [{ isAccountLinked: true, isVippsFirstTimeLogin: true, newUser: true, email }, ['LINKED_ACCOUNT'], LINKED],
  [{ isAccountLinked: true, isVippsFirstTimeLogin: true, newUser: false }, ['LINKED_ACCOUNT'], SEARCH],
  [{ isAccountLinked: true, isVippsFirstTimeLogin: true, newUser: true }, ['LINKED_ACCOUNT', 'NEW_PROFILE'], CREATED],
  [{ isAccountLinked: false, isVippsFirstTimeLogin: true, newUser: false, email }, [], SEARCH],
  [{ isAccountLinked: false, isVippsFirstTimeLogin: true, newUser: true, email }, ['NEW_PROFILE'], CREATED],
  [{ isAccountLinked: true, isVippsFirstTimeLogin: false, newUser: false, email }, ['SIGN_IN'], SEARCH],
  [{ isAccountLinked: false, isVippsFirstTimeLogin: false, newUser: true, email }, ['NEW_PROFILE'], CREATED],
])('with Vipps, %j sends %j and opens %s', async (claims, events, screen) => {
  const result = await signIn({ authenticationSource: 'Vipps', ...claims });
  expect(result.screen).toBe(screen);
  expect(result.events).toEqual(events.map((event) => `${event}_WITH_VIPPS_SUCCESS`));
  expect(result.params).toEqual(screen === LINKED ? { userEmail: email } : undefined);
});

test.each([
  ['without readable claims', undefined, undefined, SEARCH],
  ['by e-mail, even a new user', { authenticationSource: 'email', newUser: true }, false, SEARCH],
  ['from a button of the trips', { authenticationSource: 'email' }, true, 'MyTickets/MyTripsScreen'],
])('treats a login %s as an ordinary one', async (_name, claims, fromMyTripsButton, screen) => {
  expect(await signIn(claims, fromMyTripsButton)).toEqual({ screen, params: undefined, events: [] });
});
