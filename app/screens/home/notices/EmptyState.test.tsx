import { act } from '@testing-library/react-native';
import { initialSettingsState, setHomeScreenUserSettings } from '../../../core/home-settings/SettingsState';
import { clearLoginState, setUserProfileState } from '../../../core/session/loginState';
import type { UserProfile } from '../../../core/session/UserProfile';
import { DEFAULT_TOGGLES, featureFlags } from '../../../core/toggles/featureToggles';
import { renderInStack } from '../../../testing/renderInStack';
import { EmptyState } from './EmptyState';

const Home = () => <EmptyState />;
const noShortcuts = { isTaxiEntranceVisible: false, isLoyaltyProgramEntranceVisible: false };

beforeEach(() => jest.useFakeTimers());
afterEach(async () => {
  jest.useRealTimers();
  await clearLoginState();
});

test.each([
  ['favourites and places', {}, false, false],
  ['places alone', { isFavoritesVisible: false }, false, true],
  ['places and a shortcut', { isFavoritesVisible: false }, true, false],
  ['a shortcut alone', { isFavoritesVisible: false, isMyPlacesVisible: false }, true, true],
])('shows the picture only if the home screen is nearly empty: %s', async (_name, settings, hasCalendar, hasHouse) => {
  await setHomeScreenUserSettings({ ...initialSettingsState, ...noShortcuts, ...settings });
  await setUserProfileState({ id: '42' } as unknown as UserProfile);
  const { toJSON } = await renderInStack({ Home }, undefined, (store) =>
    store.set(featureFlags, { ...DEFAULT_TOGGLES, 'show-christmas-calendar-button': hasCalendar }),
  );
  await act(async () => {});
  expect(JSON.stringify(toJSON()).includes('RNSVG')).toBe(hasHouse);
});
