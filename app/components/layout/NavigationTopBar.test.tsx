import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { analyticsEvents } from '../../core/analytics/analyticsEvents';
import { renderWithApp } from '../../testing/renderWithApp';
import { NavigationTopBar } from './NavigationTopBar';

const calls: string[] = [];
const mockNavigation = {
  goBack: () => calls.push('one screen back'),
  getParent: () => ({ isFocused: () => true, goBack: () => calls.push('out of the stack') }),
};
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}));

beforeEach(() => {
  calls.length = 0;
  jest.spyOn(analyticsEvents, 'BACK_BUTTON').mockImplementation((event) => void calls.push(`${event?.origin} logged`));
});

const pressAll = async () => {
  for (const button of screen.getAllByRole('button')) await fireEvent.press(button);
};

test('goes back one screen, or leaves the whole stack', async () => {
  await renderWithApp(<NavigationTopBar title="Reisende" />);
  await pressAll();
  expect(calls).toEqual(['one screen back', 'out of the stack']);
});

test('logs the back button, and calls onGoBack and onClose instead of navigating', async () => {
  await renderWithApp(
    <NavigationTopBar
      originForTracking="taxi"
      onGoBack={() => calls.push('own back')}
      onClose={() => calls.push('own close')}
    />,
  );
  await pressAll();
  expect(calls).toEqual(['taxi logged', 'own back', 'own close']);
});

test('shows the alternative right button even if the close button is hidden', async () => {
  await renderWithApp(
    <NavigationTopBar hideBackButton hideCloseButton alternativeRightButton={<Text>Hopp over</Text>} />,
  );
  expect(screen.getByText('Hopp over')).toBeOnTheScreen();
  expect(screen.queryAllByRole('button')).toEqual([]);
});
