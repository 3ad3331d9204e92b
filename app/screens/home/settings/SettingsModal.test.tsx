import { fireEvent } from '@testing-library/react-native';
import { getHomeScreenUserSettings, initialSettingsState } from '../../../core/home-settings/SettingsState';
import { appStore } from '../../../core/state/appStore';
import { AppRegion } from '../../../core/texts/AppRegion';
import { appRegionAtom } from '../../../core/texts/appRegionState';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { renderWithApp } from '../../../testing/renderWithApp';
import { SettingsModal } from './SettingsModal';

test('loyalty content takes the place of its shortcut, and only a change is reported as one', async () => {
  setLanguage('no');
  const onClose = jest.fn();
  const { findByText } = await renderWithApp(<SettingsModal isVisible onClose={onClose} />);
  await fireEvent.press(await findByText('Lagre'));
  expect(onClose).toHaveBeenLastCalledWith(true);
  const saved = { ...initialSettingsState, isLoyaltyProgramEntranceVisible: false };
  expect(await getHomeScreenUserSettings()).toEqual(saved);
  await fireEvent.press(await findByText('Lagre'));
  expect(onClose).toHaveBeenLastCalledWith(false);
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
