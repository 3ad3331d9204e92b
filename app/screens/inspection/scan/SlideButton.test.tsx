import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithApp } from '../../../testing/renderWithApp';
import { SlideButton } from './SlideButton';

beforeEach(() => void jest.useFakeTimers()); // the knob is animated

test.each([
  ['an iPhone', 'accessibilityTap'],
  ['Android', 'accessibilityAction'],
])('a press by the screen reader marks the ticket only once: %s', async (_phone, event) => {
  const onScanTicket = jest.fn();
  await renderWithApp(<SlideButton onScanTicket={onScanTicket} />);
  await fireEvent(screen.getByRole('button'), event);
  await fireEvent(screen.getByRole('button'), event);
  expect(onScanTicket).toHaveBeenCalledTimes(1);
});
