import { useEffect, useReducer } from 'react';
import { useAppState } from '../../../core/lifecycle/appState';

/** Draws again each period and when the traveller comes back to the app, so that minutes left stay true. */
export function useRedraw(period: number): void {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const isActive = useAppState() === 'active';
  useEffect(() => {
    if (!isActive) return;
    const timer = setInterval(redraw, period);
    return () => clearInterval(timer);
  }, [isActive, period]);
}
