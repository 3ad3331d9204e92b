import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithApp } from '../../testing/renderWithApp';
import { DialogBox } from './DialogBox';
import { DialogBoxWithTwoButtons } from './DialogBoxWithTwoButtons';

test('shows a button only if it has a text and an action; closing only calls onClose', async () => {
  const onClose = jest.fn();
  const onPress = jest.fn();
  await renderWithApp(
    <DialogBox
      isVisible
      onClose={onClose}
      header=""
      text="Hei"
      primaryButtonText="Send"
      secondaryButtonText="Les mer"
      onSecondaryButtonPressed={onPress}
    />,
  );
  expect(screen.queryByRole('header')).toBeNull();
  expect(screen.queryByText('Send')).toBeNull();
  await fireEvent.press(screen.getByText('Les mer'));
  await fireEvent.press(screen.getByRole('button', { name: 'Lukk' }));
  expect([onPress, onClose].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  expect(screen.getByText('Hei')).toBeOnTheScreen();
});

test('a dialog without onClose can only be answered, even while one answer is loading', async () => {
  const answer = jest.fn();
  await renderWithApp(
    <DialogBoxWithTwoButtons
      isVisible
      header="Slette kortet?"
      primaryButtonText="Slett"
      primaryButtonIsLoading
      onPrimaryButtonPressed={() => answer('yes')}
      secondaryButtonText="Avbryt"
      onSecondaryButtonPressed={() => answer('no')}
    />,
  );
  expect(screen.queryByRole('button', { name: 'Lukk' })).toBeNull();
  await fireEvent.press(screen.getByTestId('backdrop'));
  await fireEvent.press(screen.getByText('Slett'));
  await fireEvent.press(screen.getByText('Avbryt'));
  expect(answer.mock.calls).toEqual([['no']]);
});
