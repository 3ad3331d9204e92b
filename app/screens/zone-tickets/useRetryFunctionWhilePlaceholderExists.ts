import { useEffect, useEffectEvent } from 'react';

/** Runs the action once a period, at most so many times; a new placeholder begins a new count. */
export function useRetryFunctionWhilePlaceholderExists(
  placeholder: object | null,
  action: () => void,
  maxTimes = 10,
  intervalMs = 1000,
): void {
  const act = useEffectEvent(action);
  useEffect(() => {
    if (!placeholder) return;
    let count = 0;
    const timer = setInterval(() => {
      count += 1;
      if (count >= maxTimes) clearInterval(timer);
      act();
    }, intervalMs);
    return () => clearInterval(timer);
  }, [placeholder, maxTimes, intervalMs]);
}
