import { useEffect, useReducer, useRef } from 'react';
import { useAppState } from './appState';

/**
 * Draws again each period and when the traveller comes back to the app, so that what a time tells stays true. Gives the
 * number of times, for lists that draw their entries again only when something has changed.
 */
export function useRedraw(period: number): number {
  const [count, redraw] = useReducer((count: number) => count + 1, 0);
  const isActive = useAppState() === 'active';
  const wasAway = useRef(false);
  useEffect(() => {
    if (isActive && wasAway.current) redraw();
    wasAway.current = !isActive;
    if (!isActive) return;
    const timer = setInterval(redraw, period);
    return () => clearInterval(timer);
  }, [isActive, period]);
  return count;
}
