import { fireEvent, screen } from '@testing-library/react-native';
import { boughtTrip } from '../../testing/boughtTrip';
import { renderInStack } from '../../testing/renderInStack';
import { CompensationAndDiscountStack } from './CompensationAndDiscountStack';

/** Props of the swipe-back gesture, one entry for each time a screen renders it. */
const mockSwipes: { enabled?: boolean; activeOffsetX?: number }[] = [];

jest.mock('react-native-gesture-handler', () => ({
  ...jest.requireActual('react-native-gesture-handler'),
  PanGestureHandler({ children, ...swipe }: { children: React.ReactNode }) {
    mockSwipes.push(swipe);
    return children;
  },
}));

test('swiping back on an iPhone goes one step back instead of closing the claim', async () => {
  await renderInStack(
    { CompensationAndDiscountStack },
    { screen: 'WHAT_PROBLEM_SCREEN', params: { trip: boughtTrip() } },
  );
  mockSwipes.length = 0;
  await fireEvent.press(screen.getByRole('button', { name: 'Annet' }));
  expect(mockSwipes.findLast(({ enabled }) => enabled)).toHaveProperty('activeOffsetX');
});
