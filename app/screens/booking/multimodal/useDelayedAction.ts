import { useEffect, useRef } from 'react';
import { useLatestValue } from '../../../core/lifecycle/useLatestValue';

/** Runs the latest version of an action after a delay, unless its screen has gone by then. */
export function useDelayedAction(action: () => void): (milliseconds: number) => void {
  const latest = useLatestValue(action);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return (milliseconds) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => latest.current(), milliseconds);
  };
}
