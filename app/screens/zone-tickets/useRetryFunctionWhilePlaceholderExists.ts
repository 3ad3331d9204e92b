import { useEffect, useEffectEvent } from 'react';

/** Calls the action at each interval, up to `maxTimes`. A new placeholder restarts the count. */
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
