import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderWithApp } from '../../testing/renderWithApp';
import { FadedOverlay } from './FadedOverlay';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([true, false])('removes its content once hidden (animate: %s)', async (animate) => {
  const cover = (isVisible: boolean) => (
    <FadedOverlay isVisible={isVisible} animate={animate}>
      <Text>Reserverer</Text>
    </FadedOverlay>
  );
  const { rerender } = await renderWithApp(cover(false));
  expect(screen.queryByText('Reserverer')).toBeNull();
  await rerender(cover(true));
  expect(screen.getByText('Reserverer')).toBeOnTheScreen();
  await rerender(cover(false));
  await act(() => jest.advanceTimersByTime(300));
  expect(screen.queryByText('Reserverer')).toBeNull();
});
