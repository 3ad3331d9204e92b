import { useMemo, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { getAppState } from './appState';

interface Clock {
  subscribe: (draw: () => void) => () => void;
  getCount: () => number;
}

/** Ticks every `period` while it has listeners and the app is in front, and when the traveller returns. */
function createClock(period: number): Clock {
  const listeners = new Set<() => void>();
  let count = 0;
  let timer: ReturnType<typeof setInterval> | undefined;
  let stopFollowing: (() => void) | undefined;
  const tick = () => {
    count += 1;
    for (const draw of [...listeners]) draw();
  };
  const run = (isActive: boolean) => {
    clearInterval(timer);
    timer = isActive ? setInterval(tick, period) : undefined;
  };
  const start = () => {
    let wasActive = getAppState() === 'active';
    run(wasActive);
    const subscription = AppState.addEventListener('change', (state) => {
      const isActive = state === 'active';
      if (isActive === wasActive) return;
      wasActive = isActive;
      run(isActive);
      if (isActive) tick();
    });
    stopFollowing = () => subscription.remove();
  };
  return {
    getCount: () => count,
    subscribe: (draw) => {
      if (listeners.size === 0) start();
      listeners.add(draw);
      return () => {
        listeners.delete(draw);
        if (listeners.size > 0) return;
        run(false);
        stopFollowing?.();
      };
    },
  };
}

const clocks = new Map<number, Clock>();

/** All components with the same period share a clock, for example the rows of a list. */
function getClock(period: number): Clock {
  const clock = clocks.get(period) ?? createClock(period);
  clocks.set(period, clock);
  return clock;
}

/**
 * Re-renders every `period` milliseconds and at the traveller's return, to keep relative times right. Call it where the
 * text is shown. The returned number changes each time, for lists that only re-render rows when a value changes.
 */
export function useRerenderEvery(period: number): number {
  const { subscribe, getCount } = useMemo(() => getClock(period), [period]);
  return useSyncExternalStore(subscribe, getCount, getCount);
}
