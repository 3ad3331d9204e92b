import { fireEvent } from '@testing-library/react-native';
import { getHomeScreenUserSettings, initialSettingsState } from '../../../core/home-settings/SettingsState';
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
