import { createStackNavigator } from '@react-navigation/stack';
import { act } from '@testing-library/react-native';
import { renderInStack } from '../../testing/renderInStack';
import { useBackHandler, useNoSwipeBack } from './backHandling';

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

test('a screen ignores the back button while another lies above it', async () => {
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

const Inner = createStackNavigator();

function Payment() {
  useNoSwipeBack();
  return null;
}

/** Records the options set on the surrounding stack. */
const mockOptions = jest.fn();

function PaymentStack({ navigation }: { navigation?: { setOptions: (options: object) => void } }) {
  if (navigation) navigation.setOptions = mockOptions;
  return (
    <Inner.Navigator>
      <Inner.Screen name="Payment" component={Payment} />
    </Inner.Navigator>
  );
}

test('disables swiping back from a payment and from the stack around it', async () => {
  const { unmount } = await renderInStack({ PaymentStack });
  expect(mockOptions.mock.calls).toEqual([[{ gestureEnabled: false }]]);
  await unmount();
  expect(mockOptions).toHaveBeenLastCalledWith({ gestureEnabled: undefined });
});
