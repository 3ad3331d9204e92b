import { useEffect, useState } from 'react';

/** Longest time between two presses, in milliseconds. */
const DOUBLE_PRESS = 400;

/**
 * False until a double press is over, so that its second press can't hit a new button. Restarts when `occasion`
 * changes.
 */
export function useIsPastDoublePress(occasion: unknown = undefined): boolean {
  const [past, setPast] = useState<{ occasion: unknown }>();
  useEffect(() => {
    const timer = setTimeout(() => setPast({ occasion }), DOUBLE_PRESS);
    return () => clearTimeout(timer);
  }, [occasion]);
  return past !== undefined && past.occasion === occasion;
}
