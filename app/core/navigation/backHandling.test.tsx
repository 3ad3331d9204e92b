import { act } from '@testing-library/react-native';
import { renderInStack } from '../../testing/renderInStack';
import { useBackHandler } from './backHandling';

const mockHandlers = new Set<() => boolean>();
jest.mock('../../platform/backButton', () => ({
  followBackButton(handler: () => boolean) {
    mockHandlers.add(handler);
    return () => mockHandlers.delete(handler);
  },
}));

/** The newest handler is asked first; without one that takes the press, the framework goes back. */
const isPressTaken = () => [...mockHandlers].reverse().some((handler) => handler());

const takePress = jest.fn(() => true);

function Receipt() {
  useBackHandler(takePress);
  return null;
}

test('a screen leaves the back button to the one that lies above it', async () => {
  const { navigation, unmount } = await renderInStack({ Receipt, Ticket: () => null });
  expect(isPressTaken()).toBe(true);
  await act(async () => navigation.navigate('Ticket'));
  expect(isPressTaken()).toBe(false);
  await act(async () => navigation.goBack());
  expect(isPressTaken()).toBe(true);
  expect(takePress).toHaveBeenCalledTimes(2);
  await unmount();
  expect(mockHandlers.size).toBe(0);
});
