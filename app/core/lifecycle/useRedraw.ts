import { useMemo, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { getAppState } from './appState';

interface Clock {
  subscribe: (draw: () => void) => () => void;
  getCount: () => number;
}

/** Ticks each period while somebody listens and the app is in front, and once when the traveller comes back to it. */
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

/** One for each period, however many rows of a list need it. */
function getClock(period: number): Clock {
  const clock = clocks.get(period) ?? createClock(period);
  clocks.set(period, clock);
  return clock;
}

/**
 * Draws again each period and when the traveller comes back to the app, so that what a time tells stays true: call it in
 * the piece that shows the text. Gives a number that changes each time, for lists that draw their entries again only when
 * something has changed.
 */
export function useRedraw(period: number): number {
  const { subscribe, getCount } = useMemo(() => getClock(period), [period]);
  return useSyncExternalStore(subscribe, getCount, getCount);
}
