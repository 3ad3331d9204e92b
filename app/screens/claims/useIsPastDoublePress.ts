import { useEffect, useState } from 'react';

/** Milliseconds. */
const DOUBLE_PRESS = 400;

/**
 * For what comes to lie under the finger: the second press of a double press must not hit it. Each new occasion begins
 * anew.
 */
export function useIsPastDoublePress(occasion: unknown = undefined): boolean {
  const [past, setPast] = useState<{ occasion: unknown }>();
  useEffect(() => {
    const timer = setTimeout(() => setPast({ occasion }), DOUBLE_PRESS);
    return () => clearTimeout(timer);
  }, [occasion]);
  return past !== undefined && past.occasion === occasion;
}
