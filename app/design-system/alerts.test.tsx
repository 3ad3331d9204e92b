import { screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { setLanguage } from '../core/texts/currentLanguage';
import { renderWithApp } from '../testing/renderWithApp';
import { AlertCard } from './AlertCard';
import { ClosableAlert } from './ClosableAlert';
import { ExpandableAlert } from './ExpandableAlert';
import { Toast } from './Toast';

beforeAll(() => setLanguage('sv'));

test('shows a close button, in the current language, only with onClose', async () => {
  const onClose = jest.fn();
  await renderWithApp(<ClosableAlert variant="info">Text</ClosableAlert>);
  expect(screen.queryByRole('button')).toBeNull();
  await screen.rerender(
    <ClosableAlert variant="info" onClose={onClose}>
      Text
    </ClosableAlert>,
  );
  await userEvent.press(screen.getByRole('button', { name: 'Stäng' }));
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a press anywhere opens or closes an alert, and its heading tells the state', async () => {
  const onToggle = jest.fn();
  await renderWithApp(
    <ExpandableAlert variant="error" heading="Cancelled" onToggle={onToggle}>
      <Text>The next train leaves at 10.</Text>
    </ExpandableAlert>,
  );
  const heading = () => screen.getByText('Cancelled');
  expect(screen.queryByText(/next train/)).toBeNull();
  expect(heading().props.numberOfLines).toBe(1);
  await userEvent.press(heading());
  const button = screen.getByRole('button', { name: 'Cancelled', expanded: true });
  // A view, because VoiceOver presses a text where it was before the page was scrolled.
  expect(button.type).toBe('View');
  expect(heading().props.numberOfLines).toBeUndefined();
  await userEvent.press(screen.getByText(/next train/));
  expect(screen.queryByText(/next train/)).toBeNull();
  await userEvent.press(button);
  expect(onToggle.mock.calls).toEqual([[true], [false], [true]]);
});

test.each([
  [{ rightLabel: '2 notices', children: 'Bus for train' }, true],
  [{ children: 'Bus for train' }, false],
  [{ rightLabel: '2 notices' }, false],
])('an alert card with %p shows its details: %p', async (props, isDetailed) => {
  await renderWithApp(<AlertCard variant="info" title="Delays" {...props} />);
  expect(screen.queryAllByText(/notices|Bus/)).toHaveLength(isDetailed ? 2 : 0);
});

test('a toast has a close button, an action button or none', async () => {
  const onPress = jest.fn();
  await renderWithApp(<Toast variant="info">Saved</Toast>);
  expect(screen.queryByRole('button')).toBeNull();
  await screen.rerender(
    <>
      <Toast variant="info" actionType="close" onPress={onPress} />
      <Toast variant="info" actionType="button" buttonText="Undo" onPress={onPress} />
    </>,
  );
  await userEvent.press(screen.getByRole('button', { name: 'Stäng' }));
  await userEvent.press(screen.getByRole('button', { name: 'Undo' }));
  expect(onPress).toHaveBeenCalledTimes(2);
});
