import { act, fireEvent, screen } from '@testing-library/react-native';
import { initialSettingsState, setHomeScreenUserSettings } from '../../../core/home-settings/SettingsState';
import { clearLoginState, setUserProfileState } from '../../../core/session/loginState';
import type { UserProfile } from '../../../core/session/UserProfile';
import { AppRegion } from '../../../core/texts/AppRegion';
import { appRegionAtom } from '../../../core/texts/appRegionState';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { DEFAULT_TOGGLES, featureFlags } from '../../../core/toggles/featureToggles';
import { recordedAnalytics } from '../../../platform/analytics';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { HomeScreenShortcuts } from './HomeScreenShortcuts';

beforeEach(() => {
  jest.useFakeTimers();
  setLanguage('no');
});
afterEach(() => jest.useRealTimers());

const Home = () => <HomeScreenShortcuts onChangeButtonPress={() => {}} />;
const Elsewhere = () => null;

interface Circumstances {
  isLoggedIn?: boolean;
  region?: AppRegion;
  hasCalendar?: boolean;
  settings?: object;
}

async function show({ isLoggedIn = true, region = AppRegion.Norway, hasCalendar = true, settings }: Circumstances) {
  const network = fakeNetwork();
  await setHomeScreenUserSettings({ ...initialSettingsState, ...settings });
  await (isLoggedIn ? setUserProfileState({ id: '42' } as unknown as UserProfile) : clearLoginState());
  const view = await renderInStack(
    { Home, TaxiStack: Elsewhere, LoyaltyProgramStack: Elsewhere },
    undefined,
    (store) => {
      store.set(appRegionAtom, region);
      store.set(featureFlags, { ...DEFAULT_TOGGLES, 'show-christmas-calendar-button': hasCalendar });
    },
  );
  await act(async () => {});
  return { ...view, network };
}

const getNames = () => screen.queryAllByRole('button').map(({ props }) => props.accessibilityLabel);

const taxi = 'Taxi. Bestill til og fra stasjonen';
const canopy = 'Canopy. Fordeler når du reiser';
const calendar = 'Julekalender. Åpne dagens luke';
const change = 'Endre Snarveier';
const off = { isTaxiEntranceVisible: false, isLoyaltyProgramEntranceVisible: false };

test.each<[string, Circumstances, string[]]>([
  ['signed in', {}, [change, canopy, taxi, calendar]],
  ['signed out', { isLoggedIn: false }, [taxi]],
  ['in Sweden', { region: AppRegion.Sweden }, [`${canopy} i Sverige`, calendar]],
  ['without a calendar', { hasCalendar: false }, [change, canopy, taxi]],
  ['with all switched off', { settings: { ...off, isChristmasCalendarEntranceVisible: false } }, []],
])('shows the right shortcuts: %s', async (_name, circumstances, expected) => {
  await show(circumstances);
  expect(getNames()).toEqual(expected);
  expect(screen.queryByText('Snarveier') !== null).toBe(expected.length > 0);
});

test.each([
  [taxi, 'TaxiStack', 'TAXI_HOME_SCREEN_ENTRANCE_CLICKED', 'Taxi opened from entrance'],
  [canopy, 'LoyaltyProgramStack', 'LOYALTY_ENTRANCE_FROM_SHORTCUT_CLICKED', 'shortcuts-entrance-click'],
])('the shortcut “%s” opens %s', async (name, route, event, message) => {
  const { getRouteName, network } = await show({});
  recordedAnalytics.length = 0;
  await fireEvent.press(screen.getByRole('button', { name }));
  await network.settle();
  expect(getRouteName()).toBe(route);
  expect(recordedAnalytics).toMatchObject([{ name: event }]);
  expect(network.logs).toMatchObject([{ message }]);
});
