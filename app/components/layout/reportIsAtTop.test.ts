import { reportIsAtTop } from './reportIsAtTop';

/** Reports scrolling like Android's scroll view: nothing during the throttle's pause, not even the end. */
function scrollOnAndroid({ scrollEventThrottle, onScroll }: ReturnType<typeof reportIsAtTop>, offsets: number[]) {
  let last = Number.NEGATIVE_INFINITY;
  for (const [frame, y] of offsets.entries()) {
    const now = (frame * 1000) / 60;
    if (scrollEventThrottle >= Math.max(17, now - last)) continue;
    last = now;
    onScroll({ nativeEvent: { contentOffset: { x: 0, y } } } as never);
  }
}

test.each([
  [[0, 40, 90, 60, 20, 0], true],
  [[0, 40, 90, 60, 20, 5, 0], true],
  [[0, 40, 0, 30], false],
])('tells whether a scroll ends at the top: %p', (offsets, isOnTop) => {
  const tell = jest.fn();
  scrollOnAndroid(reportIsAtTop(tell), offsets);
  expect(tell).toHaveBeenLastCalledWith(isOnTop);
});
