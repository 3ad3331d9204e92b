import { act, renderHook, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { setLanguage } from '../core/texts/currentLanguage';
import { renderWithApp } from '../testing/renderWithApp';
import { useHiddenLength } from './base/GrowingLine';
import { ContentLoader } from './ContentLoader';
import { ProgressLoader } from './ProgressLoader';

beforeAll(() => setLanguage('en'));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a loader is named by its caption, else “Loading”', async () => {
  await renderWithApp(<ContentLoader />);
  expect(screen.getByRole('progressbar', { name: 'Loading' })).toBeOnTheScreen();
  await screen.rerender(<ContentLoader>Your trips are on their way</ContentLoader>);
  expect(screen.getByRole('progressbar', { name: 'Your trips are on their way' })).toBeOnTheScreen();
});

test('announces a loader only if loading takes a while', async () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  await renderWithApp(<ContentLoader />);
  await act(() => jest.advanceTimersByTime(400));
  await screen.rerender(<ContentLoader>Your trips are on their way</ContentLoader>);
  expect(say).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTime(500));
  expect(say.mock.calls.map(([text]) => text)).toEqual(['Your trips are on their way']);
});

test('a progress line changes its caption every 5 seconds', async () => {
  await renderWithApp(<ProgressLoader value={40} label={['Wait', 'Almost', 'There']} />);
  const shown: string[] = [];
  for (let turn = 0; turn < 4; turn += 1) {
    shown.push(screen.getByRole('progressbar').props.accessibilityLabel);
    await act(() => jest.advanceTimersByTime(5000));
  }
  expect(shown).toEqual(['Wait', 'Almost', 'There', 'Wait']);
});

test('the progress line is hidden for 800 ms and then grows to its value', async () => {
  const { result } = await renderHook(() => useHiddenLength({ value: 25, duration: 300, length: 200 }));
  const at: number[] = [result.current.value];
  for (const time of [799, 340]) {
    await act(() => jest.advanceTimersByTime(time));
    at.push(result.current.value);
  }
  expect(at).toEqual([-200, -200, -150]);
});
