import { fireEvent } from '@testing-library/react-native';
import {
  getHomeScreenUserSettings,
  initialSettingsState,
  setHomeScreenUserSettings,
} from '../../../core/home-settings/SettingsState';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { AppRegion } from '../../../core/texts/AppRegion';
import { appRegionAtom } from '../../../core/texts/appRegionState';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { renderWithApp } from '../../../testing/renderWithApp';
import { loyaltyConsentAtom } from '../../../travel/canopy/loyaltyConsent';
import { SettingsModal } from './SettingsModal';

test('saving turns off the loyalty shortcut for members, and reports only real changes', async () => {
  setLanguage('no');
  appStore.set(userIdAtom, 'kari');
  appStore.set(loyaltyConsentAtom, { userId: 'kari', isMember: true });
  const onClose = jest.fn();
  const { findByText } = await renderWithApp(<SettingsModal isVisible onClose={onClose} />);
  await fireEvent.press(await findByText('Lagre'));
  expect(onClose).toHaveBeenLastCalledWith(true);
  const saved = { ...initialSettingsState, isLoyaltyProgramEntranceVisible: false };
  expect(await getHomeScreenUserSettings()).toEqual(saved);
  await fireEvent.press(await findByText('Lagre'));
  expect(onClose).toHaveBeenLastCalledWith(false);
});

test('saving keeps the loyalty shortcut while the membership is unknown', async () => {
  setLanguage('no');
  appStore.set(userIdAtom, null);
  await setHomeScreenUserSettings(initialSettingsState);
  const { findByText } = await renderWithApp(<SettingsModal isVisible onClose={jest.fn()} />);
  await fireEvent.press(await findByText('Lagre'));
  expect(await getHomeScreenUserSettings()).toEqual(initialSettingsState);
});

test.each([
  [AppRegion.Norway, true],
  [AppRegion.Sweden, false],
])('in %s the shortcut to the taxi can be switched off: %s', async (region, isOffered) => {
  setLanguage('no');
  appStore.set(appRegionAtom, region);
  const { findByText, queryByText } = await renderWithApp(<SettingsModal isVisible onClose={jest.fn()} />);
  const save = await findByText('Lagre');
  const option = queryByText('Snarvei til taxi');
  expect(option !== null).toBe(isOffered);
  if (option) await fireEvent.press(option);
  await fireEvent.press(save);
  expect((await getHomeScreenUserSettings()).isTaxiEntranceVisible).toBe(!isOffered);
});
