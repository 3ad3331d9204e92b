import { fireEvent, screen } from '@testing-library/react-native';
import { recordedAnalytics } from '../../platform/analytics';
import { renderWithApp } from '../../testing/renderWithApp';
import { MenuNavigationButton } from './MenuNavigationButton';

test('reads out both texts, and logs a press only if a destination is given', async () => {
  const onPress = jest.fn();
  const { rerender } = await renderWithApp(<MenuNavigationButton onPress={onPress} text="Profil" subText="Kari" />);
  expect(screen.getByRole('button')).toHaveAccessibleName('Profil,  Kari');
  await fireEvent.press(screen.getByRole('button'));
  await rerender(<MenuNavigationButton onPress={onPress} text="Profil" destinationForTracking="profile" />);
  expect(screen.getByRole('button')).toHaveAccessibleName('Profil');
  await fireEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(2);
  expect(recordedAnalytics).toEqual([{ call: 'logEvent', name: 'MENU_LINK', value: { destination: 'profile' } }]);
});
